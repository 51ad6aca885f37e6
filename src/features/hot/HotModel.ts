import { FIRST_REGION } from '../../names/competitions/clubArmy';
import { Actions, Network } from '../../net/Network';
import type { PowerPage } from './records';

/** The page on show. Every move asks the server. */
export class HotModel {
  constructor(readonly currData: PowerPage) {}

  /** From 1. */
  get currPage(): number {
    return this.currData.id - FIRST_REGION + 1;
  }

  get pages(): number {
    return this.currData.maxPowerId - FIRST_REGION + 1;
  }

  /** How full the score bar is, from 0 to 1: each page has its own stretch of the points. */
  get fill(): number {
    const { point, pointRewardList: rewards } = this.currData;
    const span = rewards[rewards.length - 1].point - 2 * rewards[0].point + rewards[1].point;
    return Math.max(0, Math.min(1, point / span - (this.currPage - 1)));
  }

  /** With 0, the same page anew. */
  move(by: number, done: () => void): void {
    const take = ({ data }: { data: PowerPage }) => {
      // Who comes back to the panel from another one finds it as he has left it: it is opened with this record again.
      Object.assign(this.currData, data);
      done();
    };
    Network.Instance.send(Actions.HotGetPowerInfo, take, this.currData.id + by);
  }
}
