import { core } from '../../core/core';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

const LONG_PRESS_SECONDS = 0.5;
/** No finger lies quite still. */
const TREMBLE = 6;

/** Tells a click from a long press. A touch that moves is never a long one. */
export class ButtonLong extends Component {
  /** How long a touch lasts before it is a long press. */
  seconds = LONG_PRESS_SECONDS;
  private _longPressFun?: () => void;
  private cancelTouchFunc?: () => void;
  private _clickFun?: () => void;
  private _taskId?: number;
  /** A touch is down that has not become a long press. */
  private _isPress = false;

  override onLoad(): void {
    this.node.on('touchStart', this.press, this);
    this.node.on('touchMove', this.move, this);
    this.node.on('touchEnd', this.lift, this);
    this.node.on('touchCancel', this.letGo, this);
  }

  override onDestroy(): void {
    this.stopTimer();
    this.node.offOwner(this);
  }

  /** `onRelease` runs at the end of every touch, long or short. */
  onLongPress(onPress: () => void, onRelease?: () => void): void {
    this._longPressFun = onPress;
    this.cancelTouchFunc = onRelease;
  }

  onClick(onClick: () => void): void {
    this._clickFun = onClick;
  }

  private press(): void {
    this.stopTimer();
    this._isPress = true;
    this._taskId = core.scheduler.delayTask(() => {
      this._isPress = false;
      this._longPressFun?.();
    }, this.seconds);
  }

  private move({ point, startPoint }: TouchEvent): void {
    if (Math.hypot(point.x - startPoint.x, point.y - startPoint.y) > TREMBLE) this.stopTimer();
  }

  private lift(): void {
    this.stopTimer();
    if (this._isPress) this._clickFun?.();
    this.letGo();
  }

  private letGo(): void {
    this.stopTimer();
    this._isPress = false;
    this.cancelTouchFunc?.();
  }

  private stopTimer(): void {
    core.scheduler.removeTask(this._taskId);
    this._taskId = undefined;
  }
}

registerComponent('ButtonLong', ButtonLong);
