import { ActivityManager } from '../../common/activity/ActivityManager';
import { core } from '../../core/core';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { SlotKind } from '../../names/activities/activity';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { offerFestival } from '../frame/festivalList';
import { onHeader } from '../frame/timeLine';
import { FIRECRACKER_DRAW, FirecrackerWindow } from './FirecrackerWindow';
import type { BoardSlot, DrawnSlot, FirecrackerInfo } from './records';
import { walkSteps } from './walk';

const FESTIVAL = [
  ActivityId.CNYbianPao,
  ActivityId.CNYSign,
  ActivityId.CNYshop,
  ActivityId.CNYbaiNian,
  ActivityId.Cloth,
];

const hasSignTip = () => ActivityManager.Instance.getActivityTip(ActivityId.CNYSign);

/** The hub of the spring festival: a light walks over the board and stops at what is won. */
export class PeakSummer extends FirecrackerWindow {
  protected readonly settings: ActivitySettings = { ...FIRECRACKER_DRAW, time: onHeader('text18490') };
  protected readonly packs = { button: 'window/btn_Pack', prefab: 'peaksummer/prefab_pack' };
  protected readonly locksInTheEnd = true;
  /** Where the light rests, among the slots that are not drawn. */
  private curindex = 0;
  private hasskip = false;

  protected override onOpen(): void {
    super.onOpen();
    offerFestival(this, 'window/btn_more', FESTIVAL, this.settings.id);
    this.onClickNode('window/btn_everyday', () => this.openChild('peaksummer/prefab_peakSign'));
    this.onClickNode('window/skip/btn_skip', () => {
      this.hasskip = !this.hasskip;
      this.setShown('window/skip/btn_skip/tick', this.hasskip);
    });
  }

  protected override draw(info: FirecrackerInfo): void {
    super.draw(info);
    this.setShown('window/btn_everyday/redTip', hasSignTip());
  }

  protected override hasTip(info: FirecrackerInfo): boolean {
    return super.hasTip(info) || hasSignTip();
  }

  protected nodeOf({ index }: Pick<BoardSlot, 'index'>): Node | undefined {
    return this.getNode(`window/rewards_1/reward${index}`);
  }

  /** The special ones say what they hold, and not how many. */
  protected override fillBoardSlot(slot: BoardSlot): void {
    super.fillBoardSlot(slot);
    setShown(this.nodeOf(slot)?.find('card/label_num'), slot.type !== SlotKind.special);
  }

  protected showDraw(won: DrawnSlot, finish: () => void): void {
    const light = this.getNode('window/highLight')!;
    const canreward = (this.info?.rewardList ?? [])
      .filter(({ state }) => state === 0)
      .sort((a, b) => a.index - b.index);
    const curstep = canreward.findIndex(({ index }) => index === won.index);
    const steps = this.hasskip || curstep < 0 ? [] : walkSteps(canreward.length, this.curindex, curstep);
    const walk = (count: number) => {
      const step = steps[count];
      if (!step) return finish();
      if (count > 0) core.audioMgr.playEffect(MusicRes.Peaksummer_loop, GameModule.Music);
      light.worldPosition = (this.nodeOf(canreward[step.place]!) ?? light).worldPosition;
      this.delayTask(() => walk(count + 1), step.wait);
    };
    this.curindex = Math.max(0, curstep);
    light.active = steps.length > 0;
    walk(0);
  }
}

registerComponent('PeakSummer', PeakSummer);
