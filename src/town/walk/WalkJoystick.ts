import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { LayerName } from '../../core/view/Layer';
import type { Node } from '../../engine/scene/Node';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Joystick, type JoystickAction } from '../../widgets/joystick/Joystick';
import type { WalkField } from './WalkField';

const RADIUS = 80;

/** The stick that steers the user's figure. It may be stopped before it has loaded. */
export class WalkJoystick {
  ui?: Node;
  pause = false;
  private joystick?: Joystick;

  constructor(
    private readonly field: WalkField,
    private readonly steer: JoystickAction,
  ) {}

  init(onReady?: () => void): void {
    this.field.loadPrefab('city/prefab_city_joystick', GameModule.Main, prefab => {
      this.ui = prefab.instantiate();
      this.ui.active = !this.pause;
      this.joystick = this.ui.get(Joystick)!;
      this.joystick.setCamera(gcore.uiMgr.getCamera() ?? null);
      this.joystick.setRadius(RADIUS);
      this.joystick.setAction((distance, direction) => this.pause || this.steer(distance, direction));
      gcore.uiMgr.addNodeToLayer(this.ui, LayerName.Game);
      onReady?.();
    });
  }

  /**
   * For whatever opens when the user walks into it, which may take a moment: he stands there until he touches the stick
   * anew. A finger that stays down would take him on, and open more.
   */
  letGo(): void {
    core.message.dispatchEvent(Events.Event_TouchEnd);
  }

  /** The figure stops, too. */
  stop(): void {
    if (this.pause) return;
    this.pause = true;
    if (!this.ui) return;
    this.steer(0, null);
    this.ui.active = false;
    this.joystick?.reset();
  }

  resume(): void {
    if (!this.pause) return;
    this.pause = false;
    if (this.ui) this.ui.active = true;
    this.joystick?.resume();
  }

  destroy(): void {
    this.pause = true;
    this.ui?.destroy();
  }
}
