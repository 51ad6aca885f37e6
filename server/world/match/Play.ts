import type { SkillCode } from '../../../content/catalogue/skills';
import type { Frame } from '../../../src/model/records/match/Frame';
import type { HalfTimeRecord, MatchRecord, Standing } from '../../../src/model/records/match/MatchRecord';
import type { Choice } from '../../../src/names/match/battle';
import type { Team } from '../squad/Team';
import type { PerSide } from './Fixture';

/** What can happen in a match without being a skill. */
export const INCIDENTS = [
  'goal',
  'save',
  'wide',
  'post',
  'ownGoal',
  'parry',
  'lostDuel',
  'lostDribble',
  'freeRun',
  'midfieldSquarePass',
  'forwardSquarePass',
  'midfieldInterception',
  'forwardInterception',
  'counter',
  'throwIn',
  'forwardThrowIn',
  'corner',
  'freeKick',
  'wall',
  'penalty',
  'noFoul',
  'yellowCard',
  'redCard',
  'appealGranted',
  'appealDenied',
  'goalAnnulled',
  'halfTime',
  'shootout',
  'suddenDeath',
] as const;

export type Incident = (typeof INCIDENTS)[number];

/** Whatever a match can show. */
export type Sight = Incident | SkillCode;

/** A frame, but for what only its delivery knows. */
export type FrameBody = Omit<Frame, 'matchId' | 'frameNum'>;

interface Shown {
  shows: Sight[];
}

/** The first frame of an attack, of a set piece or of a kick of the shoot-out. */
export interface Opening extends Shown {
  kind: 'opening';
  frame: FrameBody;
  /** Where somebody who comes late can begin: on the openings of listed rounds and of kicks. */
  standing?: Omit<Standing, 'turnFrameNum'>;
}

/** What follows an opening without anybody being asked. */
export interface Update extends Shown {
  kind: 'update';
  frame: FrameBody;
}

/** What follows on the choices of both sides. */
export interface Answer extends Shown {
  kind: 'answer';
  frame: FrameBody;
  offered: PerSide<Choice[]>;
  chosen: PerSide<Choice>;
}

/** A side as a break finds it. */
export interface Bench {
  /** Its members have the cards that they have been shown. */
  team: Team;
  /** By `playerMemberId`. */
  stamina: Record<number, number>;
  /** The `playerMemberId` of those who have been taken off. */
  replaced: number[];
}

/** Half time, or the pause after a sending-off: the sides may change their line-ups. */
export interface Break extends Shown {
  kind: 'break';
  cause: 'halfTime' | 'sendingOff';
  before: PerSide<Bench>;
  record: HalfTimeRecord;
}

export type Play = Opening | Update | Answer | Break;

/** Goals of host and guest. */
export type Score = [host: number, guest: number];

/** A whole match. */
export interface Played {
  record: MatchRecord;
  plays: Play[];
  score: Score;
  /** Absent when there was no shoot-out. */
  spotScore?: Score;
  /** How many of the listed rounds were begun. */
  rounds: number;
  /** Who scored, in their order; own goals and the shoot-out's are nobody's. */
  scorers: PerSide<{ playerMemberId: number; memberId: number; name: string }[]>;
  /** The sides at the final whistle. */
  after: PerSide<Bench>;
}
