import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { RandomUtil } from '../../core/util/RandomUtil';
import { isIdleInTown } from '../../model/pushes/whereabouts';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { Actions, Network } from '../../net/Network';
import { CityCasualPlayer, CityPlayerAnim } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import type { BoxInfo, GroundInfo } from './records';

const FIRST_BOX_TASK = 3001;
const CARRIER_SPEED = 350;

const oneByOne = (heaps: (BoxInfo & { num: number })[]): BoxInfo[] =>
  heaps.flatMap(({ type, dropType, num }) => Array.from({ length: num }, () => ({ type, dropType })));

/** Brings street boxes into the town: those that lie there from before, and new ones by carriers. */
export class CityDelivery {
  /** How many lay in the street when the town was built; unset where that was not asked. */
  boxNum?: number;
  private toPlace: BoxInfo[] = [];
  /** The reply will count all boxes that were announced before it. */
  private isAsking = false;
  /** So many of each grade lie in the street or are on their way there. */
  private readonly known = new Map<number, number>();

  constructor(private readonly town: CityView) {}

  init(onReady: () => void): void {
    core.message.on(Events.Event_streetBox, this.event_deliveryBox, this);
    core.message.on(Events.Event_Reconnect, this.ask, this);
    this.ask();
    onReady();
  }

  /** The user has opened one. */
  forget(type: number): void {
    this.count(type, -1);
  }

  createCasualBoxs(): void {
    for (const box of this.toPlace.splice(0)) {
      const x = (RandomUtil.nextBoolean() ? 1 : -1) * RandomUtil.nextInt(100, 200);
      this.town.cityInterActive.addBox({ x, y: RandomUtil.nextInt(0, 160) }, box);
    }
    if (isIdleInTown(User.Instance)) this.event_deliveryBox();
  }

  destroy(): void {
    core.message.offOwner(this);
  }

  /** While the town is built, and after a cut, in which boxes may have come unheard. */
  private ask(): void {
    const { getMainTaskId, isFuncOpen } = User.Instance;
    if (gcore.config.isSoloMode || getMainTaskId() < FIRST_BOX_TASK || !isFuncOpen(FuncId.Delivery)) return;
    this.isAsking = true;
    const take = this.town.whileThere(({ data }: { data: GroundInfo }) => this.take(data));
    const goOn = this.town.whileThere((isDropped: boolean) => {
      this.goOn();
      if (isDropped) Network.Instance.sendWithoutModal(Actions.GroundBoxInfo, take);
    });
    Network.Instance.ask(Actions.GroundBoxInfo, take, goOn);
  }

  private count(type: number, change: number): number {
    const num = (this.known.get(type) ?? 0) + change;
    this.known.set(type, num);
    return num;
  }

  private take({ chestInfo }: GroundInfo): void {
    const unheard = (chestInfo ?? []).map(heap => ({ ...heap, num: Math.max(0, heap.num - this.count(heap.type, 0)) }));
    for (const [type, known] of this.known) {
      const lying = chestInfo?.find(heap => heap.type === type)?.num ?? 0;
      if (known > lying) this.town.cityInterActive.boxView.takeAway(type, known - lying);
    }
    for (const { type, num } of unheard) this.count(type, num);
    this.toPlace.push(...oneByOne(unheard));
    this.boxNum ??= this.toPlace.length;
    User.Instance.clearRecordBoxArray();
    core.message.dispatchEvent(Events.Event_updateStreetBoxData);
    this.goOn();
  }

  private goOn(): void {
    this.isAsking = false;
    if (this.town.isRunning) this.createCasualBoxs();
  }

  private event_deliveryBox(): void {
    const boxes = oneByOne(User.Instance.recordStreetBoxsArray);
    if (!boxes.length || this.isAsking || !this.town.isRunning) return;
    User.Instance.clearRecordBoxArray();
    for (const { type } of boxes) this.count(type, 1);
    for (const sound of [MusicRes.MatchOver, MusicRes.StreetCheer]) core.audioMgr.playEffect(sound, GameModule.Music);
    for (const box of boxes)
      this.town.cityNpc.addNpc(
        CityCasualPlayer.getCasualChestBoxPlayer(),
        carrier => carrier.startFollow(CityPlayerAnim.box_move, true, box, 0, CARRIER_SPEED),
        true,
      );
  }
}
