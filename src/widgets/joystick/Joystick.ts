import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import type { Camera } from '../../engine/draw/Camera';
import { pauseTouches, resumeTouches } from '../../engine/input/pausedTouches';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import { pointOn } from '../../engine/input/touchTargets';
import type { PointData } from '../../engine/pixi';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { Events } from '../../names/Events';

/** How far the stick is drawn, up to its radius, and the unit vector to there: none at the end of a touch. */
export type JoystickAction = (distance: number, direction: PointData | null) => void;

/** Heights of the touch area, and how far it hangs below the screen's lower edge. */
const FULL = { height: 800, below: 0 };
const REDUCED = { height: 630, below: 15 };
const WIDTH = 750;

/** A stick that appears under the finger, anywhere in its node's area, and says where it is drawn. */
export class Joystick extends Component {
  /** The base, a child of this node. */
  bg!: Node;
  /** The knob, a child of the base. */
  touch!: Node;
  uiCamera: Camera | null = null;
  radius = 60;
  private action: JoystickAction | null = null;
  private initPos: PointData = { x: 0, y: 0 };
  private touching = false;

  override onLoad(): void {
    this.initPos = this.bg.position;
    this.bg.active = false;
    this.restore();
    const { node } = this;
    node.on('touchStart', this.onTouchStart, this);
    node.on('touchMove', this.onTouchMove, this);
    node.on('touchEnd', this.onTouchEnd, this);
    node.on('touchCancel', this.onTouchEnd, this);
    core.message.on(Events.Event_restore_joystick, this.restore, this);
    core.message.on(Events.Event_reduce_joystick, this.changeHight, this);
    core.message.on(Events.Event_TouchEnd, this.onTouchEnd, this);
  }

  override onDisable(): void {
    this.onTouchEnd();
  }

  override onDestroy(): void {
    this.node.offOwner(this);
    core.message.off(Events.Event_restore_joystick, this.restore, this);
    core.message.off(Events.Event_reduce_joystick, this.changeHight, this);
    core.message.off(Events.Event_TouchEnd, this.onTouchEnd, this);
  }

  setCamera(camera: Camera | null): void {
    this.uiCamera = camera;
  }

  setAction(action: JoystickAction): void {
    this.action = action;
  }

  setRadius(radius: number): void {
    this.radius = radius;
  }

  /** Ends a touch and takes no other until `resume`. */
  reset(): void {
    this.letGo();
    pauseTouches(this.node);
  }

  resume(): void {
    resumeTouches(this.node);
  }

  /** Makes room for a screen that lies above the stick's. */
  changeHight(): void {
    this.setArea(REDUCED);
  }

  restore(): void {
    this.setArea(FULL);
  }

  private setArea({ height, below }: typeof FULL): void {
    this.node.setSize(WIDTH, height);
    const edges = this.node.getOrAdd(PinnedEdges);
    Object.assign(edges, { centerX: 0, bottom: -below });
    edges.apply();
  }

  private onTouchStart({ point }: TouchEvent): void {
    const at = this.pointOn(this.node, point);
    if (!at) return;
    this.touching = true;
    this.bg.position = at;
    this.bg.active = true;
    gcore.highInput.on('touchEnd', this.onGlobalTouchEnd, this);
    gcore.highInput.on('touchCancel', this.onGlobalTouchEnd, this);
    Logger.info('[touch]Joystick onTouchStart');
  }

  private onTouchMove({ point }: TouchEvent): void {
    const at = this.touching && this.pointOn(this.bg, point);
    if (!at) return;
    const length = Math.hypot(at.x, at.y);
    // Exactly on the middle there is no direction.
    const direction = length > 0 ? { x: at.x / length, y: at.y / length } : null;
    const distance = Math.min(length, this.radius);
    this.touch.setPosition((direction?.x ?? 0) * distance, (direction?.y ?? 0) * distance);
    this.action?.(distance, direction);
  }

  private onTouchEnd(): void {
    if (!this.touching) return;
    this.letGo();
    Logger.info('[touch]Joystick onTouchEnd');
  }

  private onGlobalTouchEnd(): void {
    Logger.info('[touch]Joystick onGlobalbTouchEnd');
    this.onTouchEnd();
  }

  private letGo(): void {
    if (this.touching) {
      gcore.highInput.off('touchEnd', this.onGlobalTouchEnd, this);
      gcore.highInput.off('touchCancel', this.onGlobalTouchEnd, this);
    }
    this.touching = false;
    this.bg.position = this.initPos;
    this.bg.active = false;
    this.touch.setPosition(0, 0);
    this.action?.(0, null);
  }

  private pointOn(node: Node, point: PointData): PointData | null {
    return this.uiCamera ? node.toLocal(this.uiCamera.screenToWorld(point)) : pointOn(node, point);
  }
}

registerComponent('Joystick', Joystick);
