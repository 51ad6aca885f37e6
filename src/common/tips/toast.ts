import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';

/** Shows the text of this key for a moment. */
export const toast = (key: string, ...values: (string | number)[]): void => gcore.uiMgr.toast(getText(key, ...values));
