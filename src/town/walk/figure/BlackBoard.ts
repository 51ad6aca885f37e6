import type { PointData } from '../../../engine/pixi';
import { CityPlayerAnim } from '../../../names/town';

/** What a figure's states go by. It outlives them. */
export class BlackBoard {
  /** Where the joystick points, as a unit vector; null once it is let go. */
  move_dir: PointData | null = null;
  move_anim: string = CityPlayerAnim.move1;
  /** In the units of a box's velocity. */
  move_speed_x = 20;
  move_speed_y = 15;
  idle_anim: string = CityPlayerAnim.idle;
}
