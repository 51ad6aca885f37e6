import { GotoType } from '../../names/GotoType';
import { GotoUtil } from './GotoUtil';

/** Jumps to the screen that a word of `screens.ts` names. */
export const goToScreen = (gotoStr: string): void => GotoUtil.Instance.simGoTo({ gotoStr, gotoType: GotoType.screen });
