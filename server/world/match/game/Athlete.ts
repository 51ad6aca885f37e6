import type { SkillCode, SkillInfo } from '../../../../content/catalogue/skills';
import { Buff, SkillType } from '../../../../src/names/match/BattleConst';
import type { AttrKey } from '../../../../src/names/squad/attrs';
import type { TeamMember } from '../../squad/Team';

export const SENT_OFF = 2;

/** What is left of an injured player's attributes. */
const INJURED = 0.8;
const INJURIES: Buff[] = [Buff.zhongshang1, Buff.zhongshang2, Buff.shoushang];

/** Shares of his stamina: what a player gets back between two attacks, and what he has at least afterwards. */
const REST = { gain: 0.3, least: 0.7 };

/** A player on the pitch. */
export class Athlete {
  line: number;
  x: number;
  readonly maxHp: number;
  hp: number;
  cards: number;
  /** Who marks him in this attack, in the order in which they came. */
  markers: Athlete[] = [];
  /** Each with the number of openings for which it still lasts after this one. */
  buffs: { key: Buff; left: number }[] = [];
  /** Each skill acts once in a match. */
  readonly spent: SkillCode[] = [];

  constructor(
    readonly id: number,
    public member: TeamMember,
    readonly skills: SkillInfo[],
    /** Factor of all attributes. */
    private readonly boost: number,
  ) {
    this.line = member.line;
    this.x = member.x;
    this.maxHp = Math.max(1, Math.round(member.attrs.hp * boost));
    this.hp = this.maxHp;
    this.cards = member.yellowCardNum;
  }

  /** He is on the pitch and can move. */
  get isAble(): boolean {
    return this.cards < SENT_OFF && !this.suffers(Buff.xuanyun);
  }

  attr(key: AttrKey): number {
    const isInjured = this.buffs.length > 0 && INJURIES.some(injury => this.suffers(injury));
    return Math.max(1, this.member.attrs[key] * this.boost * (isInjured ? INJURED : 1));
  }

  has(code: SkillCode): boolean {
    return this.skills.some(skill => skill.action === code);
  }

  /** Frames and records name a skill by this. The combination that follows on a keeper's own skill shares its id. */
  idOf(skill: SkillInfo): number {
    return skill.action === 'XJSHDD' ? this.skills.find(({ type }) => type === SkillType.active)!.id : skill.id;
  }

  hurt(damage: number): void {
    this.hp = Math.max(0, this.hp - damage);
  }

  heal(amount: number): void {
    this.hp = Math.min(this.maxHp, this.hp + amount);
  }

  suffers(key: Buff): boolean {
    return this.buffs.length > 0 && this.buffs.some(buff => buff.key === key);
  }

  /** Lays a buff on him for so many further attacks. */
  afflict(key: Buff, attacks: number): void {
    this.buffs = [...this.buffs.filter(buff => buff.key !== key), { key, left: attacks }];
  }

  /** Between two attacks. */
  rest(): void {
    this.heal(Math.ceil(Math.max(this.maxHp * REST.gain, this.maxHp * REST.least - this.hp)));
    if (this.buffs.length > 0) this.buffs = this.buffs.filter(buff => buff.left-- > 0);
  }
}
