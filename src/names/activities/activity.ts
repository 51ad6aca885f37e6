import { ActivityId } from './ActivityId';

/** The coach event runs under one of these ids. */
export const COACH_EDITIONS = [ActivityId.Coach, ActivityId.Coach2, ActivityId.Coach3];

/** What a pack of a chain is had for. */
export enum StepKind {
  free = 1,
  advert = 2,
  money = 3,
}

/** The free track of a pass, and its paid ones. */
export const TRACKS = ['low', 'mid', 'high'] as const;
export type Track = (typeof TRACKS)[number];

/** How the reward of one level stands on one track. */
export enum TrackState {
  locked = 0,
  /** The track is open, and the level not yet reached. */
  ahead = 1,
  claimable = 2,
  claimed = 3,
}

/** The tabs of a pass; a claim names the one that it is made on. */
export enum PassTab {
  progressReward = 1,
  taskReward = 2,
  taskRewardDay = 3,
}

/** What `type` says of a task of a pass. */
export enum PassTaskKind {
  daily = 1,
  oneOff = 2,
}

/** What a claim names in an event of tasks and a score. */
export enum ScoreClaim {
  tasks = 1,
  levels = 2,
}

/** The two kinds of slots on the board of the firecracker draw. */
export enum SlotKind {
  special = 1,
  normal = 2,
}

/** How the free gift for a friend stands. */
export enum SendGiftState {
  locked = 0,
  ready = 1,
  sent = 2,
}

/** Of a stage of the overlord contest. */
export const StageState = { waiting: 0, running: 1, ended: 2 };
