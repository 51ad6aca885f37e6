/*
 * Steers the figure while its contact handler lists tufts, and cuts all of them whenever the
 * cooldown has run out. With none left, or without a handler, it goes over to moving or standing.
 */
import { CityPlayerAnim } from '../../city/CityConst';
import { CityWorkState } from './CityWorkState';

const FIRST_CUT = 0.1;
const SPEED = 1.3;

/** Mows the tufts that the figure touches, and walks on meanwhile. */
export class CityGecaoState extends CityWorkState {
  private cooldown = FIRST_CUT;

  override onEnter(): void {
    this.player.playAnim(CityPlayerAnim.user_gecao_move, true);
  }

  override onLateUpdate(dt: number): void {
    const { player } = this;
    // A copy, so that cutting may change the map while the loop runs.
    const tufts = [...(player.contactHandler?.grass_nodes.keys() ?? [])];
    if (!tufts.length) return this.leaveWork();
    player.steer(SPEED);
    this.cooldown -= dt;
    if (this.cooldown > 0) return;
    this.cooldown = dt;
    for (const index of tufts) player.rootView.cityInterActive.grassView?.gecao(index);
  }
}
