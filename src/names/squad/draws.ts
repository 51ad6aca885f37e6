import { ActivityId } from '../activities/ActivityId';

/** What a draw of players is asked for with. */
export enum DrawType {
  single = 1,
  ten = 2,
}

/** Which wishes a command names. */
export enum SelectType {
  super = 1,
  normal = 2,
}
export const NORMAL_WISHES = 3;

/** The cap of a pool for which only the daily one holds. */
export const NO_CAP = -1;

/** The timed pools of the draw screen with the keys of their titles, in the order of their tags. */
export const EVENT_POOLS = [
  [ActivityId.SpecDrop, 'text01379'],
  [ActivityId.Kachi4, 'text01380'],
  [ActivityId.Welbrant, 'text01381'],
  [ActivityId.Quadrel, 'text01382'],
  [ActivityId.ValentineCards, 'text01383'],
  [ActivityId.WomenSpec, 'text01384'],
  [ActivityId.Dribbler, 'text02113'],
  [ActivityId.Daliqiji, 'text02114'],
  [ActivityId.Aerial, 'text02115'],
  [ActivityId.ZhongChangDaShi, 'text18549'],
  [ActivityId.WuJieJinGong, 'text18550'],
  [ActivityId.YiGongDaiFang, 'text18551'],
] as const;
export type EventPoolId = (typeof EVENT_POOLS)[number][0];
