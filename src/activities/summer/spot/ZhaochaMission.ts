import { padEdges } from '../../../common/screen/padEdges';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { TipManager } from '../../../common/tips/TipManager';
import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { TouchEvent } from '../../../engine/input/TouchEvent';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { playVerdict } from '../screens';
import { Attempt, type AttemptEnd } from './Attempt';
import type { SpotLevel } from './ZhaochaConfig';

const HALVES = ['top', 'bot'] as const;
const LAST_MINUTE = 60;
const MISS_SHOWN = 1;
const OFF_SCREEN = 950;

function markAt(mark: Node | undefined, { x, y }: PointData): void {
  mark?.setPosition(x, y);
  setShown(mark, true);
}

/** The two pictures of a level. The whole attempt runs here; its opener hears how it has ended, unless the player leaves. */
export class ZhaochaMission extends WindowDialog {
  declare args: [level: SpotLevel, onEnd: (end: AttemptEnd, close: () => void) => void];
  protected override readonly settings = { closers: [] };
  private attempt!: Attempt;
  /** The pictures' layers of marks, which begin at their lower left corners. */
  private layers: Node[] = [];
  private clockTask = 0;
  private missTask = 0;
  private warning?: Tween<Node>;

  protected onOpen(): void {
    const [level] = this.args;
    this.attempt = new Attempt(level);
    this.layers = HALVES.map(half => this.getNode(`mid/${half}/pos`)!);
    padEdges(this.node);
    for (const half of HALVES) this.setSpriteNode(`mid/${half}/sprite_mission`, level.picture(half), this.module);
    for (const layer of this.layers)
      layer.on('touchEnd', (touch: TouchEvent) => this.tap(layer, layer.toLocal(touch.point)));
    this.onClickNode('top/btn_close', this.clickClose);
    this.onClickNode('bot/btn_tip', this.clickHint);
    this.setLabel('mid/info/label_mission', level.name);
    this.showCounts();
    this.clockTask = core.scheduler.intervalTask(() => this.tick(), 1);
  }

  protected override onLeave(): void {
    this.stopTasks();
  }

  private showCounts(): void {
    const { lives, seconds, found } = this.attempt;
    this.setLabel('mid/info/label_life', lives);
    this.setLabel('mid/info/label_time', Tool.ms2MS2(seconds * DateUtil.SEC_MS));
    for (const [index, marker] of this.getNode('mid/info/choose')!.children.entries()) {
      marker.active = index < this.args[0].pos.length;
      setShown(marker.find('sprite_choose'), index < found.length);
    }
  }

  private tap(layer: Node, point: PointData): void {
    if (this.attempt.end) return;
    const verdict = this.attempt.tap(point);
    if (verdict !== 'miss') this.btnSound();
    if (verdict === 'known') return;
    playVerdict(verdict !== 'miss');
    if (verdict === 'miss') this.showMiss(layer, point);
    else this.showHit(verdict);
    this.goOn();
  }

  private showHit(point: PointData): void {
    for (const layer of this.layers) {
      markAt(layer.find(`sprite_right${this.attempt.found.length}`), point);
      setShown(layer.find('tip'), false);
    }
  }

  private showMiss(layer: Node, point: PointData): void {
    const hide = () => {
      for (const each of this.layers) setShown(each.find('sprite_wrong'), false);
    };
    hide();
    markAt(layer.find('sprite_wrong'), point);
    core.scheduler.removeTask(this.missTask);
    this.missTask = this.delayTask(hide, MISS_SHOWN);
    if (this.attempt.lives === 1) this.warn('text01961');
  }

  private tick(): void {
    this.attempt.seconds -= 1;
    if (this.attempt.seconds === LAST_MINUTE) this.warn('text01962');
    this.goOn();
  }

  private goOn(): void {
    const { end } = this.attempt;
    this.showCounts();
    if (!end) return;
    this.stopTasks();
    this.args[1](
      end,
      this.whileOpen(() => this.handleClose()),
    );
  }

  private stopTasks(): void {
    for (const task of [this.clockTask, this.missTask]) core.scheduler.removeTask(task);
  }

  private clickHint(): void {
    if (this.attempt.end) return;
    if (this.attempt.hints === 0) return toast('text01965');
    this.askWhilePlaying('text01964', () => {
      const point = this.attempt.useHint();
      for (const layer of this.layers) markAt(layer.find('tip'), point);
      for (const sprite of this.getNode('bot/btn_tip')!.getAllBelow(Sprite)) sprite.gray = true;
    });
  }

  private clickClose(): void {
    if (this.attempt.end) this.handleClose();
    else this.askWhilePlaying('text01963', () => this.handleClose());
  }

  /** The clock runs on meanwhile, and may end the attempt before the answer. */
  private askWhilePlaying(question: string, proceed: () => void): void {
    const onYes = this.whileOpen(() => this.attempt.end || proceed());
    TipManager.Instance.showWindow(getText(question), getText('text01790'), getText('text01222'), onYes);
  }

  private warn(text: string): void {
    const banner = this.getNode('warning')!;
    setLabel(banner.find('label_warning'), getText(text));
    markAt(banner, { x: -OFF_SCREEN, y: 0 });
    this.warning?.stop();
    this.warning = tween(banner)
      .to(0.3, { x: 0 }, { easing: 'quintOut' })
      .delay(0.8)
      .to(0.3, { x: OFF_SCREEN }, { easing: 'quintIn' })
      .call(() => setShown(banner, false));
    this.addTween(this.warning.start());
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-dls:zhaocha/prefab_dls_zhaocha_mission': ZhaochaMission['args'];
  }
}
registerComponent('ZhaochaMission', ZhaochaMission);
