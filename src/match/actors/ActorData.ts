import { Logger } from '../../core/log/Logger';
import type { PlayerEntry } from '../../model/records/match/Frame';
import type { LineInfo, LinkSkillRecord, MemberRecord } from '../../model/records/match/MemberRecord';
import { ActiveSkillSequence } from '../rules/ActiveSkillSequence';
import type { BattleAttr } from '../rules/BattleAttr';

type Modifiers = Map<BattleAttr, number>;

/** Has the fields of the record that it is made from. */
const RecordCopy = class {
  constructor(record: MemberRecord) {
    Object.assign(this, record);
  }
} as new (
  record: MemberRecord,
) => Omit<MemberRecord, 'yellowCardNum'>;

/** The match's own copy of a member, with his running hit points and cards. */
export class ActorData extends RecordCopy {
  maxHp: number;
  /** With two he is sent off. */
  yellowCard: number;
  /** The script of a goalkeeper's active skill. */
  readonly activeSkillSequence: string;
  private readonly linkSkillMap: Map<number | undefined, LinkSkillRecord>;
  /** What lasts for one round. */
  private readonly effectMap: Modifiers = new Map();
  private readonly optEffect: Modifiers = new Map();

  /** `data` is the record as it came. */
  constructor(readonly data: MemberRecord) {
    super(data);
    this.maxHp = data.hp;
    this.yellowCard = data.yellowCardNum;
    this.activeSkillSequence = ActiveSkillSequence.of(data.pic);
    this.linkSkillMap = new Map(data.linkPlayer?.skills?.map(skill => [skill.id, skill]));
  }

  /** A skill of his partner from the hall of fame. */
  getLinkSkilldata(skillId: number | undefined): LinkSkillRecord | null {
    return this.linkSkillMap.get(skillId) ?? null;
  }

  dam(amount: number): void {
    const { name, hp } = this;
    Logger.info('[battle][血量变化]{}扣除前血量：{}  扣除血量:{}   当前血量: {}', name, hp, amount, hp - amount);
    this.hp = Math.max(0, hp - amount);
  }

  recover(amount: number): void {
    const { name, hp, maxHp } = this;
    const template = '[battle][血量变化]{}恢复前血量：{}  恢复血量:{}   当前血量: {}  max血量：{}';
    Logger.info(template, name, hp, amount, hp + amount, maxHp);
    this.hp = Math.min(maxHp, hp + amount);
  }

  /** May take him above his maximum. */
  addExtrahp(amount: number): void {
    this.hp += amount;
    Logger.info('[battle][血量变化]{} 当前：{}', this.name, amount);
  }

  setData({ hp, maxHP }: PlayerEntry): void {
    this.hp = hp;
    this.maxHp = maxHP;
    Logger.info('[battle][血量变化]{}回合结束恢复血量:{}', this.name, hp);
  }

  changeLine({ line, x }: LineInfo): void {
    this.line = line;
    this.x = x;
  }

  changeRound(): void {
    this.effectMap.clear();
    this.optEffect.clear();
  }

  setEffect(attribute: BattleAttr, value: number): void {
    this.effectMap.set(attribute, this.getEffect(attribute) + value);
  }

  getEffect(attribute: BattleAttr, fallback = 0): number {
    return this.effectMap.get(attribute) ?? fallback;
  }

  /** What a chosen option adds. */
  setOptEffect(attribute: BattleAttr, value: number): void {
    this.optEffect.set(attribute, this.getOptEffect(attribute) + value);
  }

  getOptEffect(attribute: BattleAttr, fallback = 0): number {
    return this.optEffect.get(attribute) ?? fallback;
  }
}
