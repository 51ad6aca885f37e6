/*
 * Shows the state of a hot update as a tip line, a progress bar and a message window.
 * startHotUpdate stores the size that updateProgress divides by, so it has to come before the
 * progress calls. handleUpdateFinish picks one of three ways on: a window with a restart, the
 * login, or a window with a retry. handleForceUpdate offers nothing but the way out. The windows
 * all go through openTipWindow, whose button hides bar and window before it runs its action.
 */
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { platform } from '../../engine/platform/current';
import { healthNotice } from '../entry/healthNotice';
import { endGame } from '../sdk/endGame';
import { HotUpdateResult, type ProgressView } from './HotUpdate';

type Choice = [label: string, action: () => void];

const BAR = 'bot/progress/sprite_progress_slide';
const BAR_WIDTH = 649;
const WINDOW = 'mid/tip/window';
/** Seconds for which the last tip can be read. */
const PAUSE = 0.5;

/** The tip, the bar and the window of the update's scene. */
export class VersionUpdateView implements ProgressView {
  private totalBytes = 0;

  constructor(
    private readonly root: BaseView,
    private readonly retry: () => void,
  ) {
    root.setLabel('bot/label_beianTip', healthNotice());
  }

  reset(): void {
    this.root.setShown('bot/progress', false);
    this.root.setShown('mid/tip', false);
  }

  setTips(tips: string): void {
    core.log.info('[version update] setTips:{}', tips);
    this.root.setLabel('bot/label_tip', tips);
  }

  startHotUpdate(_totalFiles: number, totalBytes: number): void {
    this.totalBytes = totalBytes;
    this.root.setShown('bot/progress', true);
    this.updateProgress(0, 0);
  }

  updateProgress(_files: number, bytes: number): void {
    const { root, totalBytes } = this;
    // startHotUpdate calls this at once, so a size of zero arrives here too; dividing by it would
    // give NaN for the bar and the ball.
    if (totalBytes <= 0) return;
    // Rounded down, so 100 waits for the last byte: 999 of 1000 gives 99 and a fillRange of 0.99.
    // The ball takes the unrounded ratio, 649 * 999 / 1000 = 648.35, and so also moves between two
    // whole percents.
    const percent = Math.floor((100 * bytes) / totalBytes);
    root.findComponent(BAR, Sprite)!.fillRange = percent / 100;
    root.getNode(`${BAR}/sprite_football`)!.x = (BAR_WIDTH * bytes) / totalBytes;
    root.setLabel('bot/progress/label_progress', getText('text00013', percent));
    root.setLabel(
      'bot/progress/label_file',
      getText('text01601', Tool.bytesFormat(bytes), Tool.bytesFormat(totalBytes)),
    );
  }

  handleUpdateFinish(result: HotUpdateResult): void {
    core.log.info('[version update] handleUpdateFinish code:{}', result);
    const offerRestart = () =>
      this.openTipWindow(getText('text01602'), [getText('text01762'), () => platform().restart()]);
    // Only these two outcomes wait for the tip to be read; a failure opens its window at once and
    // puts the result code into the text.
    if (result === HotUpdateResult.Success) this.root.delayTask(offerRestart, PAUSE);
    else if (result === HotUpdateResult.NoUpdate || result === HotUpdateResult.NoManifest)
      this.root.delayTask(logIn, PAUSE);
    else this.openTipWindow(getText('text01603', result), [getText('text01815'), this.retry]);
  }

  /** The player can only leave, and fetch the new app. */
  handleForceUpdate(forceInfo: unknown): void {
    core.log.info('[version update] handleForceUpdate forceUpdateInfo:{}', JSON.stringify(forceInfo));
    this.openTipWindow(getText('text01604'), [getText('text01816'), endGame]);
  }

  /** With one button, which also closes it. */
  openTipWindow(message: string, [label, action]: Choice): void {
    const { root } = this;
    root.setShown('mid/tip', true);
    root.setRichText(`${WINDOW}/label_tip`, message);
    // The window has two buttons, so the unused one is hidden and the other moved to x = 0.
    root.setShown(`${WINDOW}/btn_right`, false);
    root.getNode(`${WINDOW}/btn_left`)!.x = 0;
    root.setLabel(`${WINDOW}/btn_left/label_tip`, label);
    root.onClickNode(`${WINDOW}/btn_left`, () => {
      // First: what follows may open the window again.
      this.reset();
      action();
    });
  }
}

/**
 * Can stand below the class because handleUpdateFinish reads it when it runs, after the module has
 * been evaluated.
 */
const logIn = (): void => gcore.uiMgr.starLogin();
