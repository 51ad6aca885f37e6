import type { BaseView } from '../../core/view/BaseView';
import type { CupSettings } from './settings';

/** A cup's page, as its parts see it. */
export type CupHost = BaseView & { readonly cup: CupSettings };
