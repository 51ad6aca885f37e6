import { core } from '../../../core/core';
import type { ActivityId } from '../../../names/activities/ActivityId';
import { Actions, Network } from '../../../net/Network';
import type { Result } from '../page/pageSdk';
import type { HostApi } from './HostApi';

/** What the host counts of a player's doings in the game's club. */
const DATA_TYPES = [6, 7, 8, 9];

/** How often the player has done each of them today. */
export type ClubDeeds = { type: number; value: number }[];

/** Asks the host what the player has done in its game club, and marks those tasks of an activity as done. */
export class GameClubTasks {
  private deeds?: ClubDeeds;

  constructor(
    private readonly host: HostApi,
    private readonly activity: ActivityId,
    private readonly read: (answer: unknown, done: Result<ClubDeeds>) => void,
  ) {}

  /** The player was away, and may have done more. */
  forget(): void {
    this.deeds = undefined;
  }

  /** Always answers: with nothing when the host does not tell. */
  fetch(done: Result<ClubDeeds | undefined> = () => {}): void {
    if (this.deeds) return done(this.deeds);
    const fail = (error: unknown) => {
      core.log.info('getGameClubData fail res: {}', JSON.stringify(error));
      done(undefined);
    };
    if (!this.host.getGameClubData) return fail('the host has no game club');
    const success = (answer: unknown) => this.read(answer, deeds => this.mark(deeds, done));
    this.host.getGameClubData({ dataTypeList: DATA_TYPES.map(type => ({ type })), success, fail });
  }

  private mark(deeds: ClubDeeds, done: Result<ClubDeeds>): void {
    const finish = () => {
      this.deeds = deeds;
      done(deeds);
    };
    const types = deeds.flatMap(({ type, value }) => (value > 0 ? `${type},` : [])).join('');
    if (types) Network.Instance.send(Actions.ActivityMarkFinish, finish, this.activity, types);
    else finish();
  }
}
