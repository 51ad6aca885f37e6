import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { SubscribeType } from '../../../names/hosts/host';
import { MusicRes } from '../../../names/MusicRes';
import { RED_PACKET } from '../../../names/society/plaza';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import type { ChestLot } from '../records';
import { keepChestPoints } from '../street/UnionData';
import type { UnionField } from '../street/UnionField';
import { type PlacedChest, spreadChests } from './spreadChests';
import { UnionBox } from './UnionBox';
import { UnionFlyRewardManager } from './UnionFlyRewardManager';

/** Seconds between two hints that the points are too few, and until a claim without an answer may be made again. */
const PATIENCE = 3;

/** The chests of the plaza, and their claims. */
export class UnionBoxManager {
  readonly boxes = new Map<number, UnionBox>();
  private readonly claiming = new Set<number>();
  private readonly rewards: UnionFlyRewardManager;
  private boxId = 0;
  private canTip = true;

  constructor(private readonly field: UnionField) {
    this.rewards = new UnionFlyRewardManager(field);
  }

  addInitBox(lots: readonly ChestLot[]): void {
    for (const chest of spreadChests(lots, this.field.user.node.x)) this.add(chest);
  }

  add(chest: PlacedChest): void {
    const id = this.boxId++;
    this.boxes.set(id, new UnionBox(this.field, id, chest));
  }

  update(): void {
    for (const box of this.boxes.values()) box.update();
  }

  /** The user has touched it. */
  getReward(id: number): void {
    const { field } = this;
    const box = this.boxes.get(id);
    if (!box || this.claiming.has(id)) return;
    const { fifaContribution, fifaChestPoint } = User.Instance;
    core.audioMgr.playEffect(MusicRes.GetBox, GameModule.Music);
    if (box.data.cost > fifaContribution + fifaChestPoint) return this.tipTooFew();
    this.claiming.add(id);
    field.delay(() => this.claiming.delete(id), PATIENCE);
    Network.Instance.sendWithoutModal(
      Actions.UnionGetChest,
      field.whileThere(({ data }) => {
        this.showClaimed(box.data, data.reward);
        box.destroy();
        this.boxes.delete(id);
        SdkManager.Instance.subscribe(SubscribeType.CoffeeAndCarTime);
        keepChestPoints(data);
      }),
      box.data.type,
      1,
    );
  }

  destroy(): void {
    this.rewards.destroy();
  }

  private showClaimed(chest: PlacedChest, rewards: readonly RewardRecord[]): void {
    const { user } = this.field;
    if (chest.type !== RED_PACKET) this.rewards.add(rewards, chest);
    else if (rewards[0]) user.getReward(rewards[0].pic, rewards[0].num);
    if (chest.cost > 0) user.getReward('icon_FAcontribution', -chest.cost);
  }

  private tipTooFew(): void {
    if (!this.canTip) return;
    this.canTip = false;
    toast('text00314');
    this.field.delay(() => {
      this.canTip = true;
    }, PATIENCE);
  }
}
