import type { Talent, TalentInfo } from '../../model/records/squad/coachReplies';

/** Bonuses of these are told in tens. */
const MAIN_ATTRS = 'kick_main,resist_main,keep_main,att_main,def_main,pass_main,intercept_main';

/** A talent's description with the bonus of a level in it. Level 0 shows what the first one would give. */
export function bonusText({ intro, effect, effectAdd }: Talent, lv: number): string {
  const bonus = (lv || 1) * Number(effectAdd.split('=')[1]);
  const scale = MAIN_ATTRS.includes(effect.split('=')[0]) ? 10 : 1;
  const value = intro.includes('%') ? `${(bonus * 100).toFixed(1)}%` : (bonus * scale).toFixed(1);
  return `<b>${intro.replace(/>[^%<]*%?</, `>${value}<`)}</>`;
}

/** The talents with the points that the player has moved, and not yet confirmed. */
export class TalentPlan {
  private readonly changes = new Map<Talent, number>();

  constructor(readonly info: TalentInfo) {}

  get pointsLeft(): number {
    return [...this.changes.values()].reduce((left, change) => left - change, this.info.item.currNum ?? 0);
  }

  /** As the server takes it: the lowered talents first, whose points pay for the raised ones. Empty without a change. */
  get changeList(): string {
    const moved = (way: number) => this.info.list.filter(talent => Math.sign(this.changeOf(talent)) === way);
    return [...moved(-1), ...moved(1)].map(talent => `${talent.id},${this.levelOf(talent)}`).join(';');
  }

  levelOf(talent: Talent): number {
    return talent.lv + this.changeOf(talent);
  }

  canMove(talent: Talent, by: 1 | -1): boolean {
    const lv = this.levelOf(talent);
    return by < 0 ? lv > 0 : this.pointsLeft > 0 && (!talent.maxLv || lv < talent.maxLv);
  }

  move(talent: Talent, by: 1 | -1): void {
    if (this.canMove(talent, by)) this.changes.set(talent, this.changeOf(talent) + by);
  }

  private changeOf(talent: Talent): number {
    return this.changes.get(talent) ?? 0;
  }
}
