import { type AfterClaim, claim } from '../../common/claim/claim';
import { hasClaimable } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import { isSoldOut } from '../../common/shop/offer';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { type PackRecord, PayType } from '../../model/records/money/PackRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { Actions } from '../../net/Network';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showLinkedProgress } from '../frame/linkedProgress';
import { PackList } from '../frame/PackList';
import { durationOnHeader } from '../frame/timeLine';
import { PointTrack } from '../frame/tracks/PointTrack';
import { pointsOf } from '../frame/tracks/pointSteps';
import type { AssistanceInfo } from './records';

const TRACKS = {
  btn_zhaomu: {
    param: 1,
    page: 'window/zhaomuView',
    list: 'recruitList',
    icon: 'sprite_zhaomujifen',
    caption: 'text02126',
  },
  btn_xilian: {
    param: 2,
    page: 'window/xilianView',
    list: 'refinedList',
    icon: 'sprite_xiliajifen',
    caption: 'text02127',
  },
} as const;
type TrackName = keyof typeof TRACKS;
type TabName = TrackName | 'btn_gift';

const dotsOf = ({ recruitList, refinedList, packList }: AssistanceInfo): [TabName, boolean][] => [
  ['btn_zhaomu', hasClaimable(recruitList)],
  ['btn_xilian', hasClaimable(refinedList)],
  ['btn_gift', packList.some(pack => pack.payType === PayType.diamonds && !isSoldOut(pack))],
];

/** Rewards for drawing and refining great members, and packs. */
export class MingRenTangZhuLiView extends ActivityWindow<AssistanceInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.MingRenTang_zhuli,
    opening: 'dialogFirst',
    claimOrder: 'fetchFirst',
    time: durationOnHeader({ fromList: true }),
  };
  private tabs!: TabHost<TabName>;
  private tracks!: Record<TrackName, PointTrack>;
  private packs!: PackList;

  protected onOpen(): void {
    const trackOf = ({ page, param, icon }: (typeof TRACKS)[TrackName]) =>
      new PointTrack(
        this,
        `${page}/tableview`,
        'prefab_lineNode',
        () => this.claim(param),
        row => this.setSpriteNode(row.find('sprite_score'), `${icon}/spriteFrame`, this.module, false),
      );
    this.tracks = { btn_zhaomu: trackOf(TRACKS.btn_zhaomu), btn_xilian: trackOf(TRACKS.btn_xilian) };
    this.packs = new PackList(this, 'window/giftView/tableview', pack => this.clickBuy(pack));
    this.tabs = new TabHost(this, 'window/tabGroup', {
      btn_zhaomu: { page: TRACKS.btn_zhaomu.page, onEnter: this.redraw },
      btn_xilian: { page: TRACKS.btn_xilian.page, onEnter: this.redraw },
      btn_gift: { page: 'window/giftView', onEnter: this.redraw },
    });
    this.tabs.select('btn_zhaomu');
  }

  protected draw(info: AssistanceInfo): void {
    const { current = 'btn_zhaomu' } = this.tabs;
    for (const [name, isLit] of dotsOf(info)) this.tabs.setDot(name, isLit && name !== current);
    this.setShown('window/txt_score', current !== 'btn_gift');
    if (current === 'btn_gift') {
      showLinkedProgress(this.getNode('window/giftView/liangou')!, info);
      return this.packs.show(info.packList);
    }
    const { page, list, caption } = TRACKS[current];
    this.setLabel('window/txt_score', getText(caption));
    this.setLabel(`${page}/scoreNode/lb_score`, getText('text00289', pointsOf(info[list])));
    this.tracks[current].show(info[list]);
    this.addOnceTask(() => this.tracks[current].scrollToOpenStep());
  }

  protected override hasTip(info: AssistanceInfo): boolean {
    return dotsOf(info).some(([, isLit]) => isLit);
  }

  /** A free pack is claimed here, not bought. */
  private clickBuy(pack: PackRecord): void {
    const from = (after: AfterClaim) => claim(Actions.ActivityGetReward, [this.settings.id, pack.id], after);
    this.buy(pack, pack.cost > 0 ? { withPrize: true } : { withPrize: true, from });
  }
}

registerComponent('MingRenTangZhuLiView', MingRenTangZhuLiView);
