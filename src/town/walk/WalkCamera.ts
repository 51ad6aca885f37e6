import { Logger } from '../../core/log/Logger';
import { Camera } from '../../engine/draw/Camera';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import type { WalkField } from './WalkField';

/** The share of the way to the figure that is left after a sixtieth of a second. */
const LAG = 0.8;
const CLOSE_ENOUGH = 0.01;
const TOUR = { hold: 1, back: 1, beforeReturn: 0.2 };

/** Keeps a field's camera over the user's figure and within the street, and lends it out for tours. */
export class WalkCamera {
  readonly camera: Node;
  /** It does not follow. */
  isPause = false;
  private readonly cameraCom: Camera;
  private hasFollowed = false;

  /** @param limit half the street's width */
  constructor(
    private readonly field: WalkField,
    private readonly followed: Node,
    readonly limit: number,
  ) {
    this.camera = field.ui.find('camera')!;
    this.cameraCom = this.camera.get(Camera)!;
  }

  update(dt: number): void {
    if (this.isPause) return;
    const { camera, goal } = this;
    const left = this.hasFollowed ? LAG ** (dt * 60) : 0;
    this.hasFollowed = true;
    if (Math.hypot(camera.x - goal.x, camera.y) > CLOSE_ENOUGH)
      camera.setPosition(goal.x + (camera.x - goal.x) * left, camera.y * left);
  }

  /** Without `goBack` it stays there until `backUser` or `resume`. */
  focus({ x, y }: PointData, goBack = true, onDone?: (() => void) | null, seconds = 1): void {
    const home = this.camera.position;
    this.isPause = true;
    const arrive = () => (goBack ? this.back(home, onDone) : onDone?.());
    this.field.addTween(
      tween(this.camera)
        .to(seconds || 1, { x, y })
        .call(arrive)
        .start(),
    );
  }

  back(position: PointData, onDone?: (() => void) | null): void {
    this.returnTo(position, TOUR.hold, TOUR.back, onDone);
  }

  backUser(onDone?: (() => void) | null, seconds = TOUR.back): void {
    this.returnTo(this.goal, TOUR.beforeReturn, seconds, onDone);
  }

  focusUser(): void {
    this.camera.setPosition(this.followed.x, 0);
  }

  setCameraPos({ x, y }: PointData): void {
    this.camera.setPosition(x, y);
  }

  resume(): void {
    this.isPause = false;
  }

  /** Nothing of the field is drawn or moves. */
  hide(): void {
    Logger.info('camera hide');
    this.cameraCom.mask = 0;
  }

  show(): void {
    Logger.info('camera show');
    this.cameraCom.mask = this.field.ui.layer;
  }

  isHide(): boolean {
    return this.cameraCom.mask === 0;
  }

  /** Whether something at this x of the street, which reaches so far to either side, is on the screen. */
  sees(x: number, reach: number): boolean {
    return Math.abs(x - this.camera.x) < screen.width / 2 + reach;
  }

  private get goal(): PointData {
    const reach = Math.max(0, this.limit - screen.width / 2);
    return { x: Math.max(-reach, Math.min(reach, this.followed.x)), y: 0 };
  }

  private returnTo({ x, y }: PointData, wait: number, seconds: number, onDone?: (() => void) | null): void {
    const arrive = () => {
      this.resume();
      onDone?.();
    };
    this.field.addTween(tween(this.camera).delay(wait).to(seconds, { x, y }).call(arrive).start());
  }
}
