import type { Look } from '../../../content/catalogue/looks';
import type { Reward } from '../../../content/catalogue/rewards';
import { demand } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';
import { defineHolding } from '../rewards';
import { MINUTE } from '../time/periods';

const FOREVER = 0;
/** The veteran has not looked at what his last levels have brought. */
const VETERAN_HAS_SEEN_UP_TO = 55;

interface Kept {
  /** How often each was given. */
  times?: Record<number, number>;
  /** By id, when what was given ends. */
  given: Record<number, number>;
  seen: number[];
}

/** The looks of one kind: which of them a player has, for how long, and which are new to him. */
export class Collection<L extends Look> {
  private readonly kept: (owner: Owner) => Kept;

  /** With a `dropType`, `give` hands them out; `second` is given for one that the player has for good already. */
  constructor(
    name: string,
    readonly looks: readonly L[],
    dropType?: number,
    second?: Reward,
  ) {
    this.kept = defineSlice(name, ({ start }): Kept => {
      const level = start === 'veteran' ? VETERAN_HAS_SEEN_UP_TO : 1;
      return {
        given: {},
        seen: looks.filter(({ from }) => typeof from === 'number' && from <= level).map(({ id }) => id),
      };
    });
    if (dropType === undefined) return;
    defineHolding(dropType, {
      count: (owner, { id }) => Number(this.has(owner, this.find(id))),
      settle: (owner, thing) =>
        second && !Number(thing.timeLimit) && this.isLasting(owner, this.find(thing.id)) ? second : thing,
      change: (owner, { id, timeLimit = 0 }) => this.grant(owner, this.find(id), Number(timeLimit)),
    });
  }

  find(id: number): L {
    const look = this.looks.find(each => each.id === id);
    demand(look, '没有这个物品');
    return look;
  }

  withPic(pic: string): L | undefined {
    return this.looks.find(look => look.pic === pic);
  }

  /** Refuses unless the player has it. */
  owned(owner: Owner, id: number): L {
    const look = this.find(id);
    demand(this.has(owner, look), '尚未获得');
    return look;
  }

  has(owner: Owner, look: L): boolean {
    return this.isLasting(owner, look) || this.timeLeft(owner, look) > 0;
  }

  /** It was lent, and its time is over. */
  hasRunOut(owner: Owner, look: L): boolean {
    return look.id in this.kept(owner).given && !this.has(owner, look);
  }

  /** Milliseconds that a lent one stays; 0 for any other. */
  timeLeft(owner: Owner, look: L): number {
    if (this.isLasting(owner, look)) return 0;
    return Math.max(0, (this.kept(owner).given[look.id] ?? 0) - owner.world.clock.now());
  }

  isNew(owner: Owner, look: L): boolean {
    return this.has(owner, look) && !this.kept(owner).seen.includes(look.id);
  }

  countNew(owner: Owner): number {
    return this.looks.filter(look => this.isNew(owner, look)).length;
  }

  markSeen(owner: Owner, id: number): void {
    if (this.isNew(owner, this.owned(owner, id))) this.kept(owner).seen.push(id);
  }

  /** For good, or for so many minutes more. */
  grant(owner: Owner, look: L, minutes = 0): void {
    const kept = this.kept(owner);
    kept.times = { ...kept.times, [look.id]: this.timesGiven(owner, look) + 1 };
    if (this.isLasting(owner, look)) return;
    const end = owner.world.clock.now() + this.timeLeft(owner, look) + minutes * MINUTE;
    kept.given[look.id] = minutes > 0 ? end : FOREVER;
  }

  timesGiven(owner: Owner, { id }: L): number {
    return this.kept(owner).times?.[id] ?? 0;
  }

  private isLasting(owner: Owner, { id, from }: L): boolean {
    return (typeof from === 'number' && playerOf(owner).playerLv >= from) || this.kept(owner).given[id] === FOREVER;
  }
}
