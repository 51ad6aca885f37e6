import type { BuffEntry } from '../../../model/records/match/Frame';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import type { Buff } from '../../../names/match/BattleConst';
import type { BaseBuff } from '../../skills/BaseBuff';
import { createBuff } from '../../skills/registry';
import type { PlayerActor } from '../PlayerActor';

/** 2 and "2" are one key. */
const isSame = (a: Buff, b: Buff): boolean => String(a) === String(b);

/** What lies on a player: one buff of each key at most. */
export class PlayerBuffs {
  readonly buffList: BaseBuff[] = [];

  constructor(private readonly player: PlayerActor) {}

  /** He keeps exactly these. One that he holds already stays as it is. */
  readonly handleBuff = (entries?: BuffEntry[] | null): void => {
    for (const entry of entries ?? []) this.addBuff(entry.key, entry);
    for (const { type } of this.buffList.slice())
      if (!entries?.some(({ key }) => isSame(key, type))) this.removeBuff(type);
  };

  readonly addBuff = (key: Buff, entry?: BuffEntry | SkillEntry): void => {
    const buff = this.getBuff(key) ? undefined : createBuff(key);
    if (!buff) return;
    buff.init(key, entry, this.player, this.player.battle);
    this.buffList.push(buff);
  };

  readonly getBuff = (key: Buff): BaseBuff | undefined => this.buffList.find(({ type }) => isSame(type, key));

  readonly removeBuff = (key: Buff): void => {
    const buff = this.getBuff(key);
    if (!buff) return;
    this.buffList.splice(this.buffList.indexOf(buff), 1);
    buff.destroy();
  };

  readonly clearBuff = (): void => {
    for (const buff of this.buffList.splice(0)) buff.destroy();
  };

  /** Buffs may take themselves away meanwhile. */
  changeRound(): void {
    for (const buff of this.buffList.slice()) buff.changeRound();
  }
}
