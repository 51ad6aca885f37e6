import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { isMovingIn } from '../../core/view/manager/windowAnims';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { observeClick } from '../../engine/input/clicks';
import { LiftedNode } from '../../engine/input/LiftedNode';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { CopyRightCheck } from '../../model/const/figure/CopyRightCheck';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { User } from '../../model/User';
import { GuideWidget } from './GuideWidget';
import { clearOf, type FrameValue, framePlace, frameSize } from './lightFrame';
import { fillBubble, playStorySound, type Speech } from './speech';

/** Gets true when there was nothing to show. */
type OnEnd = ((isMissing?: boolean) => void) | null;

/** How targets are shown. */
interface Showing {
  targets: MaybeNode[];
  onEnd?: OnEnd;
  /** A tap on the first target, which also does what it always does; or a tap anywhere, which does nothing else. */
  closedBy: 'target' | 'screen';
  arrow?: boolean;
  undimmed?: boolean;
  /** A tap on the dimming does not close it. */
  isInsistent?: boolean;
  speech?: Speech;
  /** Seconds after which the bubble shows. */
  speechDelay?: number;
}

const LIFT_DELAY = 0.01;
const ARROW_REACH = 150;
const TOP = Number.POSITIVE_INFINITY;

/** Dims the screen and lifts one or two nodes above it, with a frame, an arrow and a speech bubble. */
export class GuideLight extends GuideWidget {
  private lifted: LiftedNode[] = [];
  private endFuction?: OnEnd;
  private stopWatching?: () => void;
  /** The lifting or the bubble that is still to come. */
  private taskId = 0;
  private isInsistent = false;

  constructor() {
    super('GuideLight', 'guide/prefab_common_guide_light');
  }

  get target1(): Node | undefined {
    return this.lifted[0]?.node;
  }

  get target2(): Node | undefined {
    return this.lifted[1]?.node;
  }

  /** Draws the frame around a target. */
  showLight(target: MaybeNode, size?: FrameValue | null, offset?: FrameValue | null, onMissing?: OnEnd): void {
    if (!isThere(target)) return onMissing?.(true);
    this.use(ui => {
      const light = ui.find('light')!;
      ui.active = true;
      light.active = true;
      const frameTarget = () => {
        light.position = framePlace(ui, target, offset);
        light.setSize(...frameSize(target, size));
      };
      // The target has yet to be laid out, and its window to open.
      const follow = () => {
        if (!target.isValid || !ui.isValid) return;
        frameTarget();
        if (isMovingIn(target)) core.scheduler.nextFrameTask(follow);
      };
      frameTarget();
      core.scheduler.nextFrameTask(follow);
    });
  }

  /** A target that the player is to press. */
  show(target: MaybeNode, onEnd?: OnEnd, fullScreenClose = false, arrow = true, undimmed = false): void {
    if (!isThere(target)) return onEnd?.(true);
    const button = target.get(Button);
    if (button) button.interactable = true;
    this.present({ targets: [target], onEnd, closedBy: fullScreenClose ? 'screen' : 'target', arrow, undimmed });
  }

  /** As `show`, for a press that the guide can't do without: taps beside the target do nothing. */
  insistOn(target: MaybeNode, onEnd?: OnEnd): void {
    if (!isThere(target)) return onEnd?.(true);
    target.get(Button)?.configure({ interactable: true });
    this.present({ targets: [target], onEnd, closedBy: 'target', arrow: true, isInsistent: true });
  }

  /** A target that is explained. */
  show3(target: MaybeNode, text: string, head: string, at: PointData, onEnd?: OnEnd, speechDelay = 0): void {
    this.present({ targets: [target], onEnd, closedBy: 'screen', speech: { text, head, at }, speechDelay });
  }

  /** A target that is explained, and that the player is to press. */
  show4(target: MaybeNode, text: string, head: string, at: PointData, onEnd?: OnEnd, isInsistent = false): void {
    const speech = { text: User.Instance.copyRight ? CopyRightCheck.textFilter(text) : text, head, at };
    this.present({ targets: [target], onEnd, closedBy: 'target', arrow: true, speech, isInsistent });
  }

  /** Two targets that are explained together. */
  show5(first: MaybeNode, second: MaybeNode, text: string, head: string, at: PointData, onEnd?: OnEnd): void {
    this.present({ targets: [first, second], onEnd, closedBy: 'screen', speech: { text, head, at } });
  }

  /** As `show3`, without delay. */
  show8(target: MaybeNode, text: string, head: string, at: PointData, onEnd?: OnEnd): void {
    this.show3(target, text, head, at, onEnd);
  }

  /** Puts all back. A frame later the showing's callback runs and the guide is told, also when nothing was shown. */
  override close(): void {
    const { endFuction } = this;
    this.endFuction = undefined;
    this.isInsistent = false;
    this.putBack();
    super.close();
    for (const part of ['light', 'arrow', 'dialog', 'btn_fullscreen']) setShown(this.ui?.find(part), false);
    setShown(this.ui?.find('sprite_mask'), true);
    core.scheduler.nextFrameTask(() => {
      endFuction?.();
      finishGuideAction(GameConst.Guide_Func_CloseHighLight);
    });
  }

  override onDestroy(): void {
    this.putBack();
    super.onDestroy();
  }

  protected override setUp(ui: Node): void {
    playStorySound();
    for (const part of ['sprite_mask', 'btn_fullscreen'])
      this.onClick(ui.find(part), () => this.waitsForPress || this.tapAway());
  }

  /** A target that its screen hides can't be pressed. */
  private get waitsForPress(): boolean {
    return this.isInsistent && this.target1?.active !== false;
  }

  private present(showing: Showing): void {
    if (!isThere(showing.targets[0])) return;
    this.isInsistent = !!showing.isInsistent;
    // The frame shows before the target is lifted, and may be closed by then.
    this.endFuction = showing.onEnd;
    this.later(LIFT_DELAY, () => this.init(() => this.liftOnceStill(showing)));
  }

  /** Out of a window that has just begun to grow, the target would be lifted too small to be seen or pressed. */
  private liftOnceStill(showing: Showing): void {
    this.noteComing();
    if (isMovingIn(showing.targets[0]!)) this.later(LIFT_DELAY, () => this.liftOnceStill(showing));
    else this.lift(this.ui!, showing);
  }

  private lift(ui: Node, { targets, onEnd, closedBy, arrow, undimmed, speech, speechDelay }: Showing): void {
    this.putBack();
    this.endFuction = onEnd;
    // Its screen has closed meanwhile.
    if (!targets[0]?.isValid) return this.close();
    const part = (name: string, isShown: boolean | undefined) => {
      const node = ui.find(name)!;
      node.active = !!isShown;
      return node;
    };
    ui.active = true;
    part('sprite_mask', !undimmed);
    const bubble = part('dialog', speech && !speechDelay);
    const pointer = part('arrow', arrow);
    const above = [ui.find('light')!, bubble, part('btn_fullscreen', closedBy === 'screen'), pointer];
    this.lifted = targets.flatMap(target => (target?.isValid ? [new LiftedNode(target, ui)] : []));
    const target = targets[0];
    for (const node of above) node.siblingIndex = TOP;
    pointer.setPosition(
      target.x + (target.anchorX === 0 ? target.width / 2 : 0),
      target.y - (target.anchorY === 1 ? target.height / 2 : 0),
    );
    // At the screen's upper edge it points from below.
    pointer.scaleY = pointer.y + ARROW_REACH > ui.height / 2 ? -1 : 1;
    if (closedBy === 'target') this.stopWatching = observeClick(target, () => this.close());
    if (speech) fillBubble(this, bubble, { ...speech, at: clearOf(target, bubble, speech.at) });
    if (speechDelay) this.later(speechDelay, () => setShown(bubble, true));
  }

  private putBack(): void {
    core.scheduler.removeTask(this.taskId);
    this.stopWatching?.();
    for (const target of this.lifted.splice(0)) target.putBack();
  }

  private later(seconds: number, fn: () => void): void {
    core.scheduler.removeTask(this.taskId);
    this.taskId = core.scheduler.delayTask(fn, seconds);
  }
}

function isThere(target: MaybeNode): target is Node {
  if (!target?.isValid) Logger.info('引导报错GuideLight showLight error: target node is null');
  return !!target?.isValid;
}
