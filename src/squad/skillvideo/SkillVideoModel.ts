import { byPositionClass, videoState } from '../../common/growth/SkillVideoItemCompt';
import type { VideoRecord } from '../../model/records/squad/VideoRecord';
import { VideoState } from '../../names/squad/growth';

export const canRise = ({ canUpStar }: VideoRecord): boolean => Number(canUpStar) === 1;

/** One that can be activated now goes before all others. */
const stage = (video: VideoRecord) =>
  videoState(video) === VideoState.ready && canRise(video) ? VideoState.equipped + 1 : videoState(video);

/** All skill videos, first those that the player can do something for. */
export class SkillVideoModel {
  skillList: VideoRecord[] = [];

  updateBaseInfo({ skillList }: { skillList: VideoRecord[] }): void {
    this.skillList = skillList.sort(
      (a, b) =>
        Number(canRise(b)) - Number(canRise(a)) ||
        stage(b) - stage(a) ||
        b.quality - a.quality ||
        b.star - a.star ||
        byPositionClass(a, b),
    );
  }
}
