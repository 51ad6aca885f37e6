import { getText } from '../../../core/text/LanguageMgr';

/** The keys of the positions' names, by `MemberPosType`. */
export const POSITION_TEXTS: readonly string[] = ['text00632', 'text00633', 'text00634', 'text00635', 'text00636'];

export const positionName = (memberType: number): string => getText(POSITION_TEXTS[memberType] ?? POSITION_TEXTS[0]!);
