import type { DrawHistory } from '../../model/records/DrawRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { DrawType } from '../../names/squad/draws';
import { Actions, Network } from '../../net/Network';
import type { DrawResult, Odds } from './records';

// What these commands answer depends on the activity; for a pool of players it is this.

export const drawCard = (id: ActivityId, type: DrawType, done: (result: DrawResult) => void): void =>
  Network.Instance.send(Actions.ActivityGetReward, ({ data }) => done(data as DrawResult), id, type);

export const getActivityProp = (id: ActivityId, done: (odds: Odds) => void): void =>
  Network.Instance.send(Actions.ActivityGetProb, ({ data }) => done(data as Odds), id);

export const getActivityHistory = (id: ActivityId, done: (history: DrawHistory) => void): void =>
  Network.Instance.send(Actions.ActivityGetExploreRecord, ({ data }) => done(data as DrawHistory), id);
