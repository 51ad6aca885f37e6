import type { Reward } from '../../../content/catalogue/rewards';
import type { ActivityRecord } from '../../../src/model/records/activities/ActivityRecord';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { Account } from '../Account';
import type { Run } from './Run';

/** What a command gives: rewards alone, or its whole reply. */
export type Answer = RewardRecord[] | object;

/** What the server knows of one activity. When it runs stands in the calendar. A command that it lacks is refused. */
export interface Activity<Info = object> {
  /** All that its window shows; `leftTime` is added. */
  info(run: Run, param: string): Omit<Info, 'leftTime'>;

  /** These four are asked after every request of the player: keep them cheap. Whether it is for this player at all. */
  isOffered?(account: Account): boolean;
  hasTip?(run: Run): boolean;
  /** The player is through with it: its button goes, and a window that is open stays. */
  isFinish?(run: Run): boolean;
  /** What its entry in the list has besides. Clients fetch the list anew when that changes. */
  entry?(run: Run): Omit<Partial<ActivityRecord>, 'id' | 'currentTime' | 'leftTime' | 'hasTip' | 'isFinish'>;
  /** Its window does not put its red dot out, so the list has to. */
  leavesDotToList?: boolean;
  /** What the player has paid for or earned by its end, and not claimed: it comes by mail, and counts as claimed. */
  owed?(run: Run): Reward[];

  getReward?(run: Run, param: string): Answer;
  buyDiamGift?(run: Run, packId: number): Answer;
  buy?(run: Run, param: string): Answer;
  draw?(run: Run, times: number): Answer;
  chooseCoach?(run: Run, coachId: number, param: string): Answer;
  markFinish?(run: Run, param: string): Answer;
  getProb?(run: Run): Answer;
  getExploreRecord?(run: Run): Answer;
  getPlayerList?(run: Run, param: string): Answer;
}
