import { getText } from '../../../core/text/LanguageMgr';
import { Outcome } from '../../../names/match/battle';
import { upTo } from '../../../names/upTo';
import type { PanelNodes } from '../PanelNodes';
import type { SideScore } from './finalScore';

const PICTURES: Record<number, string> = { [Outcome.won]: 'win', [Outcome.lost]: 'lose', [Outcome.draw]: 'equal' };
const STARS = 3;

/** Where a layout puts the parts of the score. */
export type Places = Record<string, [x: number, y: number]>;

/** Moves the parts of the score. */
export function arrange(screen: PanelNodes, places: Places): void {
  for (const [path, [x, y]] of Object.entries(places)) screen.move(path, x, y);
}

/** Both scores, each with its goals of the shoot-out. */
export function showScores(screen: PanelNodes, host: SideScore, guest: SideScore): void {
  const text = ({ total, spot }: SideScore) =>
    spot === undefined ? getText('text00412', total) : getText('text00411', total, spot);
  screen.setText('rich_score_left', text(host));
  screen.setText('rich_score_right', text(guest));
}

/** Marks which side is the user's. */
export function showSides(screen: PanelNodes): void {
  const { isGuest } = screen.battle;
  for (const path of ['label_name_left_guest', 'label_name_right_user']) screen.setShown(path, isGuest);
  for (const path of ['label_name_left_user', 'label_name_right_guest']) screen.setShown(path, !isGuest);
  screen.get('sprite_score_bg').scaleX = isGuest ? -1 : 1;
}

/** The word for a win, a draw or a defeat. */
export function showOutcome(screen: PanelNodes, outcome: number): void {
  if (PICTURES[outcome]) screen.setPicture('sprite_result', `result/sprite_battle_result_${PICTURES[outcome]}`);
}

/** The stars that a stage has earned; none are shown without one. */
export function showStars(screen: PanelNodes, earned: number): void {
  screen.setShown('stars', earned > 0);
  for (const k of upTo(STARS))
    screen.setPicture(`stars/sprite_star${k}`, `result/sprite_battle_star_${k <= earned ? 'light' : 'dark'}`);
}
