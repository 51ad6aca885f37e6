import { BattleLine, Buff } from '../../../names/match/BattleConst';
import { EquipSkill, LinkSkill, SkinSkill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import type { Action, Maybe } from '../orders';
import type { PlayerActor } from '../PlayerActor';

/** A player's hit points. They change at once, and are shown when a flow says so. */
export class PlayerHealth {
  private onDeadCallback: Action;

  constructor(private readonly player: PlayerActor) {}

  /** A partner's shield takes the blow in his place; another partner's skill brings him back from 0. */
  readonly dam = (value: Maybe<number>): void => {
    if (value == null) return;
    const { player } = this;
    const { data, battle } = player;
    const linked = (code: LinkSkill) =>
      BattleUtils.checkPlayerExcuteLinkSkill(data.id, code, battle.blackBoard.currEvent, battle);
    const shield = linked(LinkSkill.frzs);
    if (shield) player.addBuff(Buff.frzs, shield);
    else data.dam(value);
    const revival = data.hp === 0 && data.getLinkSkilldata(linked(LinkSkill.qw)?.skillId);
    if (revival) player.playMRTSkill(revival);
  };

  readonly showDam = (value: Maybe<number>, seconds?: number): void => {
    if (!value) return;
    const { player } = this;
    const { data, battle } = player;
    if (data.hp <= 0) this.excuteDeadCallback();
    player.hud.playDam(player.getBuff(Buff.frzs) ? 0 : value, seconds);
    const frame = battle.blackBoard.currEvent;
    if (data.hp > 1 || BattleUtils.checkPlayerExcuteSkinSkill(data.id, SkinSkill.fjms, frame)) return;
    const lastStand = BattleUtils.checkPlayerExcuteEquipSkill(data.id, EquipSkill.mjbt, frame);
    if (lastStand) player.playEqupSkill(lastStand);
  };

  readonly recover = (value: number): void => this.player.data.recover(value);

  /** May take him above his maximum. */
  readonly addExtraHp = (value: number): void => this.player.data.addExtrahp(value);

  readonly showRecover = (value: number, seconds?: number): void => {
    const { player } = this;
    player.hud.playRecover(value, seconds);
    if (player.data.line === BattleLine.goal_keeper) player.updateAgainstInfoWithHp();
  };

  /** Runs once, when a damage is shown that has left him nothing. */
  readonly setDeadCallback = (callback: Action): void => {
    this.onDeadCallback = callback;
  };

  readonly excuteDeadCallback = (): void => {
    const callback = this.onDeadCallback;
    this.onDeadCallback = null;
    callback?.();
  };
}
