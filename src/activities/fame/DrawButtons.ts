import { showDrawPrice, TEN } from '../../common/draw/prices';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Price, RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';

const BUTTONS = { 'mid/btns/left': 1, 'mid/btns/right': TEN };
const ANIMATION_SECONDS = 1.2;

const skipKey = () => `activity_mingrentang_jump_${User.Instance.playerId}`;
const skips = () => core.storage.get(skipKey(), 'false') !== 'false';

/** The two buttons of the hall of fame's draw, its animation, and the switch that spares it. */
export class DrawButtons {
  constructor(
    private readonly view: BaseView,
    onDraw: (times: number) => void,
  ) {
    const showSwitch = () => view.setShown('mid/jump/btn_jump/sprite_tick', skips());
    for (const [path, times] of Object.entries(BUTTONS)) view.onClickNode(`${path}/btn_get`, () => onDraw(times));
    view.onClickNode('mid/jump/btn_jump', () => {
      core.storage.set(skipKey(), String(!skips()));
      showSwitch();
    });
    showSwitch();
  }

  showPrices(ticket: Omit<Price, 'num'>): void {
    const { view } = this;
    for (const [path, num] of Object.entries(BUTTONS)) showDrawPrice(view, view.getNode(path)!, { ...ticket, num });
    view.setShown('mid/btns/right/sprite_tip', ticket.currNum >= TEN);
  }

  reveal(reward: RewardRecord[] | null | undefined): void {
    const show = () => gcore.uiMgr.showDropReward(reward);
    if (skips() || this.view.markClose) return show();
    core.audioMgr.playEffect(MusicRes.MrtDraw, GameModule.Music);
    this.setRunning(true);
    this.view.findComponent('effect', Skeleton)!.play('idle2');
    this.view.delayTask(() => {
      this.setRunning(false);
      show();
    }, ANIMATION_SECONDS);
  }

  private setRunning(isRunning: boolean): void {
    for (const path of ['effect', 'mask']) this.view.setShown(path, isRunning);
    this.view.setShown('mid', !isRunning);
  }
}
