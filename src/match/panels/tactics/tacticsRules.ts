import { RandomUtil } from '../../../core/util/RandomUtil';
import { User } from '../../../model/User';
import { FuncId } from '../../../names/FuncId';
import { BattleType, HALF_TIME, MatchForm } from '../../../names/match/battle';
import type { BattleEngine } from '../../BattleEngine';
import type { Side } from '../figures';

/** One growth of a side's arrow. */
export interface Pulse {
  side: Side;
  scale: number;
}

/** Seconds of the match that one arrow stands for. */
const ARROW_SPAN = 450;
const LAST_SCALE = 1.4;
/** The scale of the other arrows, by the chance up to which each is drawn. */
const SCALES: [below: number, scale: number][] = [
  [0.2, 0.5],
  [0.45, 0.7],
  [0.8, 1],
  [1, 1.2],
];

const isOpen = (id: FuncId): boolean => User.Instance.isFuncOpen(id);

/** The side across. */
export const otherSide = (side: Side): Side => (side === 'left' ? 'right' : 'left');

/** How many arrows stand for the play between two times of the clock. */
export const arrowCount = (from: number, to: number): number => Math.max(0, Math.ceil((to - from) / ARROW_SPAN));

/** Play goes to and fro, and ends with the side that attacks next. In the order in which they are shown. */
export function pulses(count: number, last: Side): Pulse[] {
  const list: Pulse[] = [{ side: last, scale: LAST_SCALE }];
  while (list.length < count) {
    const drawn = RandomUtil.nextDouble();
    list.unshift({ side: otherSide(list[0].side), scale: SCALES.find(([below]) => drawn < below)![1] });
  }
  return list;
}

/** The substitutions that the user has left. */
export const changesLeft = ({ data, isGuest }: BattleEngine): number =>
  (isGuest ? data.defTeam : data.attTeam).changeMemberTimes;

/** Whether the match stops at half time at all. */
export function hasRest(battle: BattleEngine): boolean {
  const { battleType, isVedio } = battle;
  const { live, qualifier } = battle.traits;
  // No record would come that ends these rests.
  if (battleType === BattleType.team || (isVedio && !battle.pushHandler.hasHalfData)) return false;
  const isAllowed = live || qualifier || isOpen(FuncId.BattleMiddleRest);
  const isRecorded = isVedio && (live || qualifier || battleType === BattleType.rank);
  return isAllowed && (isRecorded || changesLeft(battle) > 0);
}

/** Whether half time lies between two rounds. */
export const crossesHalfTime = (played = 0, coming = 0): boolean => played < HALF_TIME && coming > HALF_TIME;

/** Whether the panel has its skip button. */
export function offersSkip(battle: BattleEngine, isResting: boolean): boolean {
  const { battleType, isVedio, blackBoard, data } = battle;
  const { qualifier, cup, realtime } = battle.traits;
  if (qualifier || (isVedio && cup)) return true;
  if (isVedio && !blackBoard.end) return !!battle.pushHandler.record.result;
  if (isResting || realtime || data.attType !== MatchForm.full || blackBoard.end) return false;
  return isOpen(FuncId.BattleJumpShow) && (battleType !== BattleType.arena || isOpen(FuncId.BattleArenaJump));
}
