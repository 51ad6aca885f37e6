import { hasAlternativeGuide } from '../../../model/guides';
import type { ChapterRecord, StarCollection } from '../../../model/records/competitions/campaign';
import { Actions, Network } from '../../../net/Network';

/** Only the alternative tutorial has a chapter 0. */
export const isPrologue = (chapter: number): boolean => chapter === 0 && hasAlternativeGuide();

/** What the last replies said about the campaign. */
export class MissionModel {
  /** The chapter on show; 0 until the first reply. */
  missionId = 0;
  /** The highest chapter that the player has reached. */
  newMissionId = 0;
  teamLv = 0;
  missionInfo?: ChapterRecord;
  starInfo?: StarCollection;

  get shownChapter(): number {
    return this.missionId || this.newMissionId;
  }

  /** How far the player is, and his stars. */
  getCurInfo(done: (newMissionInfo: ChapterRecord) => void): void {
    const takeChapter = ({ data }: { data: ChapterRecord }) =>
      this.fetchStars(() => {
        this.newMissionId = data.maxPowerId;
        if (!this.missionInfo) this.missionId = data.id;
        done(data);
      });
    Network.Instance.send(Actions.getMissionInfo, takeChapter, '');
  }

  fetchStars(done: () => void): void {
    Network.Instance.send(Actions.MissionCollectInfo, ({ data }) => {
      this.starInfo = data;
      done();
    });
  }

  /** Makes a chapter the one on show; 0 is the player's current one. */
  loadChapter(chapter: number, done: (missionInfo: ChapterRecord) => void): void {
    const take = ({ data }: { data: ChapterRecord }) => {
      this.missionInfo = data;
      this.missionId = data.id;
      done(data);
    };
    Network.Instance.send(Actions.TeamInfo, ({ data }) => {
      this.teamLv = data.playerLv;
      Network.Instance.send(Actions.getMissionInfo, take, chapter);
    });
  }

  /** For tutorials: whether a stage is still to be won, as far as the chapter on show tells. */
  checkMissionState({ armyId }: { armyId: number }): boolean {
    return !this.missionInfo?.armyList.some(({ id, star }) => id === Number(armyId) && star > 0);
  }
}
