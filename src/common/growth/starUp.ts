import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { popMgr } from '../../core/view/popup/popMgr';
import { setLabel, setPressable } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { StarUpRecord } from '../../model/records/squad/GrowthRecord';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { popType, popWeight } from '../../names/screens/popups';
import { showsNew } from '../screen/secondTap';
import { askThen } from '../tips/askThen';

export enum UpType {
  star = 1,
  quality = 2,
}

/** A player or a coach before his next step. */
export interface Starred {
  name: string;
  pic: string;
  star: number;
  quality: number;
  nextStarQuality: number;
  coachId?: number;
  currQuality?: number;
}

/** What "prefab_roleUpStarResult" is opened with. */
export type StarResultArgs = [result: StarUpRecord, upType: UpType, oldStar: number, who: Starred, isCoach?: boolean];

/** Seconds after which the result lies over the button, also on a slow device: it comes through the queue. */
const UNTIL_SHOWN = 0.7;

const upTypeOf = ({ quality, nextStarQuality }: Starred) => (quality < nextStarQuality ? UpType.quality : UpType.star);

/** The button of a `starPage`. */
export function showStarButton(button: Node, who: Starred & { upStarCost: readonly unknown[] }, isPaid: boolean): void {
  const step = upTypeOf(who) === UpType.quality ? 'text00492' : 'text00493';
  setLabel(button.find('intro'), getText(who.upStarCost.length > 0 ? step : 'text00491'));
  setPressable(button, isPaid);
}

/** Asks first when the player holds a better copy, which he may rather want to raise. */
export function confirmStarUp({ name }: Starred, hasBetter: boolean, send: () => void): void {
  if (!hasBetter) return send();
  askThen(getText('text01235', name), send);
}

/** Shows the result. `who` is the record from before the step. */
export function celebrateStarUp(result: StarUpRecord, who: Starred): void {
  const args: StarResultArgs = [result, upTypeOf(who), who.star, who, !!who.coachId];
  queueStarResult(() => gcore.uiMgr.openUI('prefab_roleUpStarResult', GameModule.Role, null, ...args));
}

/** Until the result shows, the second of two quick taps on the button would spend the materials for the next star. */
export function queueStarResult(open: () => unknown): void {
  core.audioMgr.playEffect(MusicRes.RoleStarUp, GameModule.Music);
  popMgr.Instance.addPopup(popType.UpMemberStar, popWeight.dropCommnReward, open);
  showsNew(UNTIL_SHOWN);
}
