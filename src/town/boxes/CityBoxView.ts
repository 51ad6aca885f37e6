import { core } from '../../core/core';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { PointData } from '../../engine/pixi';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { ChestConst } from '../../model/const/display/ChestConst';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { Actions, Network } from '../../net/Network';
import { CityLayer } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import type { BoxInfo } from './records';

const REACH = { left: -3445, right: 3440 };
/** Milliseconds in which a box that was asked for is not asked for again. */
const PATIENCE = 3000;

interface StreetBox {
  ui: Node;
  type: number;
  askedAt?: number;
}

/** The boxes that lie in the street. Walking into one opens it. */
export class CityBoxView {
  private box_id = 0;
  /** Those that can be opened, by the names of their nodes. */
  private readonly map2Box = new Map<string, StreetBox>();

  constructor(private readonly town: CityView) {}

  /** Some that can be opened lie in the street. */
  get hasBoxes(): boolean {
    return this.map2Box.size > 0;
  }

  createBox({ x, y }: PointData, { type, dropType }: BoxInfo): void {
    const at = { x: Math.max(REACH.left, Math.min(REACH.right, x)), y };
    this.town.spawn('city/mid/prefab_city_box', CityLayer.mid_mid, at, ui => {
      ui.name = `reward_streetBox_${++this.box_id}`;
      if (dropType !== DropTypes.streetBox) return;
      this.map2Box.set(ui.name, { ui, type });
      const chest = ui.find('spine')!.get(Skeleton)!;
      chest.skin = ChestConst.getChestConst(type).str;
      chest.play(chest.skin, true);
    });
  }

  /** These have been opened, but the answer got lost with the connection. */
  takeAway(type: number, num: number): void {
    const opened = [...this.map2Box.values()].filter(box => box.type === type && box.askedAt !== undefined);
    for (const box of opened.slice(0, num)) this.open(box, []);
  }

  /** A box that is refused stays, and may be tried again. */
  getBox(name: string, collider: Node): void {
    const box = this.map2Box.get(name);
    const now = platform().clock.now();
    if (!box) return collider.destroy();
    if (box.askedAt !== undefined && now - box.askedAt < PATIENCE) return;
    box.askedAt = now;
    Network.Instance.sendWithoutModal(
      Actions.GetRoundChestBox,
      ({ data }) => this.open(box, data.reward ?? []),
      box.type,
      1,
    );
  }

  private open({ ui, type }: StreetBox, reward: RewardRecord[]): void {
    if (!ui.isValid) return;
    this.town.cityDelivery.forget(type);
    this.map2Box.delete(ui.name);
    this.town.flyReward.drop(ui.position, reward);
    ui.destroy();
    core.audioMgr.playEffect(MusicRes.GetBox, GameModule.Music);
  }
}
