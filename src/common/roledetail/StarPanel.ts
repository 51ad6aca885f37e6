import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import type { Node } from '../../engine/scene/Node';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { OwnCardDetail } from '../../model/records/squad/GrowthRecord';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { Actions, Network } from '../../net/Network';
import { cardMaterials, chooseMaterials, forStar } from '../growth/cardMaterials';
import { showCostSlots, updateUpStarCost } from '../growth/costSlots';
import { MaterialChoice } from '../growth/MaterialChoice';
import { celebrateStarUp, confirmStarUp, showStarButton } from '../growth/starUp';
import type { CardHost } from './CardHost';

const outranks = (other: CardRecord, card: CardRecord): boolean =>
  other.memberId === card.memberId &&
  other.sp === 1 &&
  (other.quality > card.quality || (other.quality === card.quality && other.star > card.star));

/** Raises a card's stars or quality at the cost of other cards. */
export class StarPanel {
  readonly choice = new MaterialChoice<CardRecord>();
  private readonly page: Node;
  private card!: OwnCardDetail;

  constructor(readonly host: CardHost) {
    this.page = host.getNode('window/upStar')!;
    host.onClickNode(this.page.find('btn/btn_upStar'), () => this.handleUpStar());
  }

  /** Chooses the materials anew. */
  setUpStar(card: OwnCardDetail): void {
    const { host, choice } = this;
    const costs = card.upStarCost ?? [];
    this.card = { ...card, upStarCost: costs };
    // Any card of the kind pays: unlike a video's, these costs carry the special mark only to be drawn with it.
    const kinds = costs.map(cost => ({ ...cost, sp: 0 }));
    choice.reset(
      cardMaterials(host.source.memberListInfo, kinds, card, forStar),
      costs.map(({ num }) => num),
    );
    chooseMaterials(choice, costs, card.quality);
    showCostSlots(host, this.page, costs, card, ({ memberType }, _node, slot) => {
      void gcore.uiMgr.openUI('upStar/prefab_upStarList', GameModule.Role, null, this, slot, memberType);
    });
    host.setShown(this.page.find('label_max'), costs.length === 0);
    this.updateUpStarBtn();
  }

  /** Shows what is chosen, on the slots and on the button. */
  updateUpStarBtn(): void {
    const { choice, page } = this;
    for (const [slot, needed] of choice.needs.entries())
      updateUpStarCost(page.find(`cost${slot + 1}`)!, choice.getTargetCostSelectedNum(slot), needed);
    showStarButton(page.find('btn/btn_upStar')!, this.card, choice.isComplete);
  }

  private handleUpStar(): void {
    const hasBetter = this.host.source.memberListInfo.some(other => outranks(other, this.card));
    confirmStarUp(this.card, hasBetter, () => this.upStarTrigger());
  }

  private upStarTrigger(): void {
    const { host, card } = this;
    Network.Instance.send(
      Actions.MemberUpStar,
      ({ data }) => {
        celebrateStarUp(data, card);
        const { videoSkill } = data;
        const toVideos = () => host.handleClose();
        if (videoSkill)
          popMgr.Instance.addPopup(popType.videoActive, popWeight.dropCommnReward, () =>
            gcore.uiMgr.openCommUI('role/skillvideo/prefab_skillvideo_open', null, { videoSkill }, toVideos),
          );
        host.source.hasupstarInfo = false;
        gcore.uiMgr.showDropReward(data.reward, undefined, true, popType.dropCommnReward);
        host.updateMemberInfo(null, true);
      },
      card.playerMemberId,
      this.choice.getUpStarParam(),
    );
  }
}
