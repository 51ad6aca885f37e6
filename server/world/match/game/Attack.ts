import type { SkillCode } from '../../../../content/catalogue/skills';
import type { Duel, PassRecord } from '../../../../src/model/records/match/Frame';
import { PassType } from '../../../../src/names/match/BattleConst';
import { isFullMatch, type ShotCode } from '../../../../src/names/match/battle';
import type { AttackScript } from '../Fixture';
import type { FrameBody } from '../Play';
import type { Athlete } from './Athlete';
import type { Game } from './Game';
import type { Side } from './Side';

/** The phases that a round can pass through. Each names the next. */
export type Phase =
  | 'opening'
  | 'midfield'
  | 'delivery'
  | 'chip'
  | 'sprint'
  | 'dribble'
  | 'cross'
  | 'decision'
  | 'strike'
  | 'goal'
  | 'corner'
  | 'freeKick'
  | 'penalty'
  | 'throwIn'
  | 'counter'
  | 'overlap'
  | 'stormCounter'
  | 'over';

/** What skills have laid on the coming duel. */
export interface Pressure {
  /** Added to what the player on the ball takes. */
  dam: number;
  /** The share of it that he is spared. */
  guard: number;
  outcome?: 'won' | 'lost';
  /** What befalls him when he goes down. */
  onFall?: () => void;
}

/**
 * How a shot is shown, which limits what may come of it: `curled` and `charged` ones never leave for a corner by
 * themselves, `distant` ones are not parried either. `sudden` and `distant` ones come from the midfield.
 */
export type ShotStyle = 'plain' | 'curled' | 'charged' | 'sudden' | 'distant';

/** The coming shot. */
export interface Shot {
  style: ShotStyle;
  /** Whose shot it is, and how strong before skills and choices. */
  by?: Athlete;
  strength: number;
  /** What skills and choices have added to its strength and to its chance of being on target. */
  power: number;
  accuracy: number;
  /** What the shooter's plain option has added, as frames tell it. */
  option?: string;
  /** The shooter has a skill ready, his own or his partner's. */
  mayGrow?: boolean;
  /** The shooter's markers are down. */
  isFree?: boolean;
  /** It may go in off a marker. */
  deflects?: boolean;
  /** The keeper does not move. */
  isUnopposed?: boolean;
  /** Once it is struck. */
  result?: ShotCode;
  /** What the keeper takes. */
  dam: number;
  onGoal?: () => void;
}

/** How many counter-attacks, throw-ins and corners may follow on one listed round. */
const MOST_SEQUELS = 2;

/** One listed round, with whatever follows from it before the next. The sides change places on a counter-attack. */
export class Attack {
  def: Side;
  script!: AttackScript;
  /** The frame that is being written. */
  frame!: FrameBody;
  /** Where its next duel, panel or shot is written: the frame itself, or its latest pass. */
  move!: Duel & PassRecord;
  carrier!: Athlete;
  /** Whom the ball is played to. */
  receiver!: Athlete;
  lofted = false;
  pressure: Pressure = { dam: 0, guard: 0 };
  shot!: Shot;
  /** The skills that have acted since the opening, with their holders. */
  readonly fired = new Map<SkillCode, Athlete>();
  /** Can use no skill, and can't move, until the next opening. */
  silenced?: Athlete;
  pinned?: Athlete;
  sequels = 0;

  constructor(
    readonly game: Game,
    public att: Side,
  ) {
    this.def = game.opponentOf(att);
  }

  get mayGoOn(): boolean {
    return this.sequels < MOST_SEQUELS;
  }

  /** In a drill only one side attacks. */
  get mayCounter(): boolean {
    return this.mayGoOn && (isFullMatch(this.game.form) || this.game.fixture.script !== undefined);
  }

  /** The markers who can still hinder the player on the ball. */
  get opponents(): Athlete[] {
    return this.shot.isFree ? [] : this.carrier.markers.filter(({ hp }) => hp > 0);
  }

  write(frame: FrameBody): void {
    this.frame = frame;
    this.move = frame;
  }

  /** Adds a pass to the frame. The passer counts as being on the ball until `receive`. */
  passTo(receiver: Athlete, lofted: boolean): void {
    const pass = { toPlayer: receiver.id, passType: lofted ? PassType.overHead : PassType.floor, succ: true };
    this.move.pass = pass;
    this.move = pass;
    this.receiver = receiver;
    this.lofted = lofted;
  }

  receive(): void {
    this.carrier = this.receiver;
  }

  /** A defender leaves whomever he has marked for another attacker. */
  mark(marker: Athlete, attacker: Athlete): void {
    for (const other of this.att.athletes)
      if (other.markers.includes(marker)) other.markers = other.markers.filter(one => one !== marker);
    attacker.markers.push(marker);
  }

  newShot(): void {
    this.shot = { style: 'plain', strength: 0, power: 0, accuracy: 0, dam: 0 };
  }

  turnOver(): void {
    [this.att, this.def] = [this.def, this.att];
  }

  /** Counts a goal of the attacking side. */
  score(scorer?: Athlete): void {
    this.att.goals++;
    this.def.keeper.hp = this.def.keeper.maxHp;
    this.game.show('goal');
    if (!scorer) return;
    const { playerMemberId, memberId, name } = scorer.member;
    this.att.scorers.push({ playerMemberId, memberId, name });
  }
}
