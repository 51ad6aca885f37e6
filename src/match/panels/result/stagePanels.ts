import { getText } from '../../../core/text/LanguageMgr';
import { LAST_SCRIPTED_STAGE } from '../../../model/PlayerState';
import type { MatchResult } from '../../../model/records/match/MatchResult';
import { User } from '../../../model/User';
import { BattleLine } from '../../../names/match/BattleConst';
import { BattleType, MatchForm, Outcome } from '../../../names/match/battle';
import type { BattleEngine } from '../../BattleEngine';
import type { PanelNodes } from '../PanelNodes';

/** What to train, its picture, and the line of the squad that it leads to. */
type Advice = [text: string, picture: number, line: BattleLine];

const FORWARDS: Advice = ['text00422', 2, BattleLine.foward];
const KEEPER: Advice = ['text00424', 3, BattleLine.goal_keeper];
const FULL_MATCH: Advice[] = [KEEPER, FORWARDS, ['text00427', 1, BattleLine.att_midfield]];

const ADVICE: Record<MatchForm, Advice[]> = {
  [MatchForm.untilGoal]: [FORWARDS, ['text00423', 2, BattleLine.att_midfield]],
  [MatchForm.attacks]: [KEEPER, ['text00425', 3, BattleLine.back], ['text00426', 3, BattleLine.def_midfield]],
  [MatchForm.full]: FULL_MATCH,
  [MatchForm.timed]: FULL_MATCH,
};

const isPastTutorial = (): boolean => User.Instance.armyId > LAST_SCRIPTED_STAGE;

function conditionText({ data, blackBoard, turnManager }: BattleEngine, hasWon: boolean): string {
  const { scoreLeft, scoreRight } = blackBoard;
  if (data.attType === MatchForm.untilGoal)
    return hasWon ? getText('text01273', turnManager.currTurnNum - 1) : getText('text01275');
  if (data.attType !== MatchForm.attacks)
    return hasWon ? getText('text01278', Math.abs(scoreLeft - scoreRight)) : getText('text01279');
  if (data.matchType === BattleType.instance) return getText('text01277', data.defTurn, data.defTurn - scoreRight);
  return hasWon ? getText('text01274', data.defTurn) : getText('text01276');
}

/** How the task of a stage or a weekly challenge was met. */
export function updateCondition(screen: PanelNodes, { result }: MatchResult): void {
  const { matchType } = screen.battle.data;
  if (!isPastTutorial() || (matchType !== BattleType.instance && matchType !== BattleType.tiaozhan)) return;
  screen.show('condition');
  screen.setText('condition/label_condition', conditionText(screen.battle, result === Outcome.won));
}

/** What to improve after a stage that was not won. */
export function updateXunlian(
  screen: PanelNodes,
  { result }: MatchResult,
  xunlianGoto: (gotoStr: string) => void,
): void {
  if (result === Outcome.won || !isPastTutorial()) return;
  screen.show('xunlian');
  for (const i of [0, 1, 2]) {
    const row = screen.part(`xunlian/line${i}`);
    const advice = ADVICE[screen.battle.data.attType][i];
    row.root.active = !!advice;
    if (!advice) continue;
    const [text, picture, line] = advice;
    row.setText('label_tip', getText(text));
    row.setPicture('sprite_line', `result/sprite_battle_result_xunlian${picture}`);
    row.onClick('btn_goto', () => xunlianGoto(`army_${line}`));
  }
}

/** The points that a won hot match has earned. */
export function updateHot(screen: PanelNodes, record: MatchResult): void {
  if (record.result !== Outcome.won) return;
  const { armyPoint, winScoreNum, winScorePoint, beforePoint, point } = record;
  const hot = screen.part('hot');
  const none = getText('text00431');
  const hasChanged = beforePoint !== point;
  hot.root.active = true;
  hot.setText('mission/label_score', armyPoint || none);
  hot.setText('score/label_score', winScoreNum ? getText('text00432', winScorePoint, winScoreNum) : none);
  hot.setShown('point/sprite_arrow', hasChanged);
  hot.setText('point/label_before', hasChanged ? (beforePoint ?? 0) : none);
  if (hasChanged) hot.setText('point/label_after', point ?? 0);
  else hot.move('point/label_before', 175, 0);
}
