import { COACH_SKILL, type SkillCode, type SkillInfo, skillOfCoach } from '../../../../content/catalogue/skills';
import { type AttSide, BattleLine } from '../../../../src/names/match/BattleConst';
import type { Team, TeamMember } from '../../squad/Team';
import type { Bench, Played } from '../Play';
import { Athlete, SENT_OFF } from './Athlete';
import { skillsOfMember } from './skillsOfMember';

/** Both sides may have the same coach; the ids in a match tell the two apart. */
const GUEST_COACH_IDS = 100_000;

export const coachIdIn = (side: AttSide, coachId: number): number => coachId + (side - 1) * GUEST_COACH_IDS;

/** A team during a match. */
export class Side {
  team!: Team;
  athletes: Athlete[] = [];
  goals = 0;
  readonly scorers: Played['scorers'][AttSide] = [];
  /** Clients have yet to be told who is on the pitch now. */
  hasChanged = false;
  /** The coaches' skills that have not acted yet, each with its coach's id. */
  readonly coachSkills = new Map<SkillCode, number>();
  private readonly replaced: number[] = [];

  constructor(
    readonly side: AttSide,
    team: Team,
    private readonly buff: { ratio: number } | undefined,
    private readonly grants: readonly SkillInfo[],
    private readonly newId: () => number,
  ) {
    this.lineUp(team);
    const seat = (code: SkillCode, coachId: number) => this.coachSkills.set(code, coachIdIn(side, coachId));
    for (const { coachId } of team.coaches) seat(skillOfCoach(coachId).action, coachId);
    for (const { type, action } of grants)
      if (type === COACH_SKILL && team.coaches.length > 0) seat(action, team.coaches[0].coachId);
  }

  get keeper(): Athlete {
    const keeper = this.athletes.find(({ line }) => line === BattleLine.goal_keeper);
    if (!keeper) throw new Error(`${this.team.name} has no goalkeeper.`);
    return keeper;
  }

  get sentOff(): number {
    return this.athletes.filter(({ cards }) => cards === SENT_OFF).length;
  }

  /** Those of a line who can play. */
  inLine(line: BattleLine): Athlete[] {
    return this.athletes.filter(athlete => athlete.line === line && athlete.isAble);
  }

  /** Those who stay keep their stamina, their cards and what they have spent. */
  lineUp(team: Team): void {
    const before = this.athletes;
    this.team = team;
    this.athletes = team.members.map(member => this.place(member, before));
    for (const gone of before) if (!this.athletes.includes(gone)) this.replaced.push(gone.member.playerMemberId);
    this.man(BattleLine.foward);
    this.man(BattleLine.att_midfield);
  }

  /** The last player of an attacking line is never sent off, as no attack could be played without him. */
  canBeBooked(athlete: Athlete): boolean {
    return athlete.cards === 0 || athlete.line < BattleLine.att_midfield || this.inLine(athlete.line).length > 1;
  }

  bench(): Bench {
    const members = this.athletes.map(({ member, cards }) => ({ ...member, yellowCardNum: cards }));
    const stamina: Bench['stamina'] = {};
    for (const { member, hp } of this.athletes) stamina[member.playerMemberId] = hp;
    return { team: { ...this.team, members }, stamina, replaced: [...this.replaced] };
  }

  private place(member: TeamMember, before: Athlete[]): Athlete {
    const known = before.find(athlete => athlete.member.playerMemberId === member.playerMemberId);
    if (known) return Object.assign(known, { member, line: member.line, x: member.x });
    const turn = this.team.members.filter(({ line }) => line === member.line).indexOf(member);
    return new Athlete(this.newId(), member, skillsOfMember(member, this.grants, turn), 1 + (this.buff?.ratio ?? 0));
  }

  /** Every attack needs a midfielder and a forward: an empty line gets the foremost player who can be spared. */
  private man(line: BattleLine): void {
    const present = this.athletes.filter(({ cards }) => cards < SENT_OFF);
    const count = (which: number) => present.filter(athlete => athlete.line === which).length;
    if (count(line) > 0) return;
    const spare = present.filter(({ line }) => line > 0 && (line < BattleLine.att_midfield || count(line) > 1));
    const foremost = spare.sort((a, b) => b.line - a.line).at(0);
    if (foremost) foremost.line = line;
  }
}
