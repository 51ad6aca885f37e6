import { type SkillCode, skillOf } from '../../../../content/catalogue/skills';
import type { TurnEntry } from '../../../../src/model/records/match/MatchRecord';
import { AttSide } from '../../../../src/names/match/BattleConst';
import { type Choice, isFullMatch, MatchForm } from '../../../../src/names/match/battle';
import { type Random, seeded } from '../../chance';
import type { AttackScript, Decisions, Fixture, PerSide } from '../Fixture';
import type { Answer, FrameBody, Opening, Play, Sight } from '../Play';
import { Side } from './Side';
import { controlRateOf, planTurns } from './turns';

/** What a side may choose, and what it takes when nobody chooses for it. */
export interface Question {
  side: Side;
  offered: Choice[];
  own: Choice;
}

const CONDITIONS = 0.2;
const UNSCRIPTED: AttackScript = {};

const emptyFrame = (): FrameBody => ({ skills: [], numSkills: [], coachSkills: [], equipSkills: [], videoSkills: [] });

/** A match while it is simulated: its sides, its dice, and the plays so far. */
export class Game {
  readonly random: Random;
  readonly form: MatchForm;
  /** What wind and turf add to every shot's aim on this day: some matches are open, and some are not. */
  readonly conditions: number;
  readonly host: Side;
  readonly guest: Side;
  readonly plays: Play[] = [];
  /** Every skill that somebody on the pitch or on the bench has. */
  readonly codes = new Set<SkillCode>();
  turns: TurnEntry[];
  /** The listed round that is being played, from 1. */
  round = 0;
  /** The final whistle has come early. */
  isOver = false;
  private lastId = 0;
  private attacks = 0;

  constructor(
    readonly fixture: Fixture,
    readonly decisions: Decisions,
  ) {
    const { seed, host, guest, form = MatchForm.full, score = [0, 0], buffs, script, attacks } = fixture;
    const grants = script?.grants?.map(skillOf) ?? [];
    this.random = seeded(seed);
    this.form = form;
    this.conditions = CONDITIONS * (2 * this.random() - 1);
    this.host = new Side(AttSide.left, host, buffs?.[AttSide.left], grants, () => this.newId());
    this.guest = new Side(AttSide.right, guest, buffs?.[AttSide.right], grants, () => this.newId());
    [this.host.goals, this.guest.goals] = score;
    this.turns = script?.turns ?? planTurns(this.random, form, controlRateOf(host, guest), attacks);
    this.noteSkills();
  }

  get hasHalfTime(): boolean {
    return isFullMatch(this.form) && !this.fixture.noHalfTime;
  }

  sideOf(side: AttSide): Side {
    return side === AttSide.left ? this.host : this.guest;
  }

  opponentOf(side: Side): Side {
    return side === this.host ? this.guest : this.host;
  }

  /** An id that nobody in this match has had. */
  newId(): number {
    return ++this.lastId;
  }

  happens(chance: number): boolean {
    return this.random() < chance;
  }

  /** To be called when players have come on. */
  noteSkills(): void {
    for (const { athletes, coachSkills } of [this.host, this.guest]) {
      for (const { skills } of athletes) for (const { action } of skills) this.codes.add(action);
      for (const code of coachSkills.keys()) this.codes.add(code);
    }
  }

  /** The script of the attack that begins now. */
  nextScript(): AttackScript {
    const { script } = this.fixture;
    return script?.attacks?.[this.attacks++] ?? script?.otherwise ?? UNSCRIPTED;
  }

  open(standing?: Opening['standing']): FrameBody {
    const frame = emptyFrame();
    this.plays.push({ kind: 'opening', frame, standing, shows: [] });
    return frame;
  }

  update(): FrameBody {
    const frame = emptyFrame();
    this.plays.push({ kind: 'update', frame, shows: [] });
    return frame;
  }

  /** Begins the frame that follows on both choices. From here on nothing may be written into earlier frames. */
  ask(attack: Question, defence: Question): { frame: FrameBody; attOpt: Choice; defOpt: Choice } {
    const decided = this.decisions.choices[this.plays.length];
    const answer = ({ side, offered, own }: Question) => {
      const choice = decided?.[side.side];
      return choice !== undefined && offered.includes(choice) ? choice : own;
    };
    const [attOpt, defOpt] = [answer(attack), answer(defence)];
    const perSide = <T>(ofAttack: T, ofDefence: T): PerSide<T> =>
      attack.side === this.host
        ? { [AttSide.left]: ofAttack, [AttSide.right]: ofDefence }
        : { [AttSide.left]: ofDefence, [AttSide.right]: ofAttack };
    const play: Answer = {
      kind: 'answer',
      frame: Object.assign(emptyFrame(), { attOpt, defOpt }),
      offered: perSide(attack.offered, defence.offered),
      chosen: perSide(attOpt, defOpt),
      shows: [],
    };
    this.plays.push(play);
    return { frame: play.frame, attOpt, defOpt };
  }

  /** Notes what the latest play shows. */
  show(sight: Sight): void {
    this.plays[this.plays.length - 1].shows.push(sight);
  }
}
