import { cardMaterials, forVideo } from '../../common/growth/cardMaterials';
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
        this.offer([...dogCards, ...cardMaterials(data.memberList, video.upStarCost, video, forVideo)]);
        done();
      }),
    );
  }

  /** Items are listed also while they are chosen for another slot. */
  override getTargetShowInfo(slot: number): Material<VideoMaterial>[] {
    const items = this.costInfoObjArray.filter(({ info, fits }) => 'dropType' in info && fits[slot]);
    return [...items, ...super.getTargetShowInfo(slot).filter(entry => !items.includes(entry))];
  }

  private offer(entries: Material<VideoMaterial>[]): void {
    this.reset(
      entries,
      this.videoInfo.upStarCost.map(({ num }) => num),
    );
  }

  private fetchItems(then: (entries: Material<VideoMaterial>[]) => void): void {
    const { upStarCost, type } = this.videoInfo;
    const fits = upStarCost.map(takesItems);
    if (!fits.includes(true)) return then([]);
    const entriesOf = (info: RewardRecord & { id: number }) =>
      copiesOf({ info, id: ITEM_MATERIAL, state: CardState.empty, fits }, info.currNum).map(entry => ({
        ...entry,
        memberIndex: `item${info.id}${entry.memberIndex}`,
      }));
    Network.Instance.send(Actions.MemberGetMemberItemInfo, ({ data }) => then(data.itemInfo.flatMap(entriesOf)), type);
  }
}
