import { TabHost } from '../../common/screen/TabHost';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { WORLD_ROUNDS } from '../../names/competitions/worldCup';
import type { SignUpRound } from './records';

export const roundWord = (round: number): string => getText(Tool.charNumArray[round]);

export const isOpen = ({ cd }: SignUpRound): boolean => cd > 0;

/** The name of a round's tab. */
export const tabOf = (round: number): string => `btn_round${round}`;

/** A tab for each round, from 1, with the first one that shows chosen. */
export function bindRoundTabs(view: BaseView, path: string, first: number, show: (round: number) => void): void {
  const rounds = Array.from({ length: WORLD_ROUNDS }, (_, index) => index + 1);
  const tabs = Object.fromEntries(rounds.map(round => [tabOf(round), { onEnter: () => show(round), reenters: true }]));
  new TabHost(view, path, tabs).select(tabOf(first));
}
