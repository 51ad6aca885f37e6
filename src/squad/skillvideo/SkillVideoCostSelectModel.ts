import { cardMaterials } from '../../common/growth/cardMaterials';
import { copiesOf, type Material, MaterialChoice } from '../../common/growth/MaterialChoice';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { VideoDetail } from '../../model/records/squad/VideoRecord';
import { ANY_PLAYER, ITEM_MATERIAL, type StarCost } from '../../names/squad/growth';
import { CardState } from '../../names/squad/member';
import { Actions, Network } from '../../net/Network';

/** A card, or an item that stands in for a special one. */
export type VideoMaterial = CardRecord | RewardRecord;

const takesItems = ({ memberType, sp }: StarCost) => memberType === ANY_PLAYER && sp === 1;

/** What could pay the next step of one video, and what is chosen of it. */
export class SkillVideoCostSelectModel extends MaterialChoice<VideoMaterial> {
  private isNeedRefreshMemberList = true;
  private videoInfo!: VideoDetail;

  /** Nothing is chosen for a step that has just been fetched. */
  setVideoInfo(video: VideoDetail): void {
    this.videoInfo = video;
    this.isNeedRefreshMemberList = true;
    this.offer([]);
  }

  /** Fetches what there is to choose from, once for each step. */
  getShowMemberList(done: () => void): void {
    if (!this.isNeedRefreshMemberList) return done();
    const video = this.videoInfo;
    Network.Instance.send(Actions.MemberInfo, ({ data }) =>
      this.fetchItems(dogCards => {
        if (video !== this.videoInfo || !this.isNeedRefreshMemberList) return;
        this.isNeedRefreshMemberList = false;
        this.offer([...dogCards, ...cardMaterials(data.memberList, video.upStarCost, video)]);
        done();
      }),
    );
  }

  private offer(entries: Material<VideoMaterial>[]): void {
    this.reset(
      entries,
      this.videoInfo.upStarCost.map(({ num }) => num),
    );
  }

  /** No more of an item are offered than the step could take, so that the cards behind them stay in sight. */
  private fetchItems(then: (entries: Material<VideoMaterial>[]) => void): void {
    const { upStarCost, type } = this.videoInfo;
    const fits = upStarCost.map(takesItems);
    const most = upStarCost.filter(takesItems).reduce((sum, { num }) => sum + num, 0);
    if (most === 0) return then([]);
    const entriesOf = (info: RewardRecord & { id: number }) =>
      copiesOf({ info, id: ITEM_MATERIAL, state: CardState.empty, fits }, Math.min(info.currNum, most)).map(entry => ({
        ...entry,
        memberIndex: `item${info.id}${entry.memberIndex}`,
      }));
    Network.Instance.send(Actions.MemberGetMemberItemInfo, ({ data }) => then(data.itemInfo.flatMap(entriesOf)), type);
  }
}
