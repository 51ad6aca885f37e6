import { fillStateCard } from '../../common/claim/fillSlots';
import { core } from '../../core/core';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { PackList } from '../frame/PackList';
import { placeByPoints } from '../frame/tracks/trackLine';
import type { SpringShopInfo } from './records';

/** The festival's packs, below milestones for the money paid. */
export class CNYShop extends ActivityWindow<SpringShopInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.CNYshop,
    marksOpened: true,
    claimOrder: 'fetchFirst',
  };
  private packs!: PackList;

  protected onOpen(): void {
    this.model.setTip(false);
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    this.packs = new PackList(this, 'window/tableview', pack => this.buy(pack));
  }

  protected draw({ eventRechargeList: milestones, rechargeNum, packList }: SpringShopInfo): void {
    const amounts = milestones.map(({ request }) => request);
    const { reached, fraction } = placeByPoints(amounts, rechargeNum);
    for (const [index, card] of this.getNode('window/node_reward')!.children.entries()) {
      const { reward = [], state = TaskState.running, request = '' } = milestones[index] ?? {};
      fillStateCard(card, reward[0], state, () => this.claim());
      this.setLabel(`window/node_value/value${index + 1}`, request);
    }
    this.findComponent('window/progress/sprite_progress', Sprite)!.fillRange =
      reached === amounts.length ? 1 : (reached + fraction) / amounts.length;
    this.packs.show(packList);
    this.setLabel('window/lb_value', rechargeNum);
  }
}

registerComponent('CNYShop', CNYShop);
