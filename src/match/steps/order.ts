import { BattleLine, BattleStep, PassType, RoundType, SkillType } from '../../names/match/BattleConst';
import { Skill } from '../../names/match/skills';
import type { BattleEngine } from '../BattleEngine';
import type { BattleTurn } from '../turns/BattleTurn';
import type { BaseStep } from './BaseStep';
import { BreakStep } from './BreakStep';
import { GoalKeeperEnemySkillStep } from './GoalKeeperEnemySkillStep';
import { GoalKeeperUserSkillStep } from './GoalKeeperUserSkillStep';
import { InitStep } from './InitStep';
import { PassGuorenStep } from './PassGuorenStep';
import { PassShootSkillStep } from './PassShootSkillStep';
import { PassShootStep } from './PassShootStep';
import { QteDefStep } from './QteDefStep';
import { QteShootStep } from './QteShootStep';
import { ShootSkillStep } from './ShootSkillStep';
import { ShootStep } from './ShootStep';
import { DianqiuDazhanStep } from './setPieces/DianqiuDazhanStep';
import { DianqiuStep } from './setPieces/DianqiuStep';
import { FJLXStep } from './setPieces/FJLXStep';
import { JiaoQiuStep } from './setPieces/JiaoQiuStep';
import { JSStep } from './setPieces/JSStep';
import { RenyiqiuStep } from './setPieces/RenyiqiuStep';
import { TurnEndStep } from './TurnEndStep';

type StepClass = new (step: BattleStep, battle: BattleEngine, turn: BattleTurn) => BaseStep;

/** The class of each step. */
export const stepClasses: Record<Exclude<BattleStep, BattleStep.zhanshu>, StepClass> = {
  [BattleStep.init]: InitStep,
  [BattleStep.pass_guoren]: PassGuorenStep,
  [BattleStep.pass_skill]: PassShootSkillStep,
  [BattleStep.pass_shoot]: PassShootStep,
  [BattleStep.break]: BreakStep,
  [BattleStep.qte_shoot]: QteShootStep,
  [BattleStep.shoot_skill]: ShootSkillStep,
  [BattleStep.goalKeeper_enemy_skill]: GoalKeeperEnemySkillStep,
  [BattleStep.qte_def]: QteDefStep,
  [BattleStep.goalKeeper_user_skill]: GoalKeeperUserSkillStep,
  [BattleStep.shoot]: ShootStep,
  [BattleStep.turn_end]: TurnEndStep,
  [BattleStep.js]: JSStep,
  [BattleStep.dianqiu]: DianqiuStep,
  [BattleStep.dianqiu_dazhan]: DianqiuDazhanStep,
  [BattleStep.renyiqiu]: RenyiqiuStep,
  [BattleStep.jiaoqiu]: JiaoQiuStep,
  [BattleStep.fjlx]: FJLXStep,
};

/** The step in which the user chooses: how to shoot, or how to defend. */
export const choiceStep = (battle: BattleEngine): BattleStep =>
  battle.isUserAttSide() ? BattleStep.qte_shoot : BattleStep.qte_def;

/** Set pieces have none: they leave by a jump. */
const SUCCESSORS: Partial<Record<BattleStep, (battle: BattleEngine) => BattleStep>> = {
  [BattleStep.init]: ({ blackBoard: { round_type, ballOwner } }) =>
    round_type !== RoundType.xjttfj && ballOwner?.data.line === BattleLine.foward
      ? BattleStep.break
      : BattleStep.pass_guoren,
  [BattleStep.pass_guoren]: () => BattleStep.pass_skill,
  [BattleStep.pass_skill]: () => BattleStep.pass_shoot,
  [BattleStep.pass_shoot]: battle =>
    battle.blackBoard.passType === PassType.overHead ? choiceStep(battle) : BattleStep.break,
  [BattleStep.break]: choiceStep,
  [BattleStep.qte_shoot]: () => BattleStep.shoot_skill,
  [BattleStep.shoot_skill]: battle => (battle.isUserAttSide() ? BattleStep.goalKeeper_enemy_skill : BattleStep.qte_def),
  [BattleStep.qte_def]: () => BattleStep.goalKeeper_user_skill,
  [BattleStep.goalKeeper_user_skill]: () => BattleStep.shoot,
  [BattleStep.goalKeeper_enemy_skill]: () => BattleStep.shoot,
  [BattleStep.shoot]: () => BattleStep.turn_end,
};

/** Instead of shooting, the player on the ball goes down. */
function dives({ blackBoard: { ballOwner, shootResult } }: BattleEngine): boolean {
  const skill = ballOwner?.skillMap.get(SkillType.active);
  if (skill?.action !== Skill.js && skill?.action !== Skill.yd) return false;
  return !!shootResult?.skills.some(({ id, skillId }) => id === ballOwner?.data.id && skillId === skill.id);
}

/** The step that follows one which has finished. */
export const successorOf = (step: BattleStep, battle: BattleEngine): BattleStep | undefined =>
  dives(battle) ? BattleStep.js : SUCCESSORS[step]?.(battle);
