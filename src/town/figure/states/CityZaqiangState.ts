/*
 * Strikes the touched wall at a fixed interval for as long as the contact lasts, while the figure
 * can still be steered. Each blow adds bricks to the load on the back, shakes the wall, sends
 * bricks flying and shows a spark. The size of the load also measures the damage: crumble picks
 * the wall's picture by it, and past a limit breaks the wall, returns the figure to idle and
 * reports to the tutorial.
 */
import { core } from '../../../core/core';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameConst } from '../../../model/const/GameConst';
import { finishGuideAction } from '../../../model/guideEvents';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { CityFSMState, CityLayer, CityPlayerAnim } from '../../city/CityConst';
import { CityWorkState } from './CityWorkState';

const HIT_INTERVAL = 0.54;
const HEAD_START = 0.1;
const BRICKS_A_HIT = 3;
/**
 * Starting from an empty back, five blows give 15 bricks and the sixth gives 18, which breaks the
 * wall.
 */
const BROKEN_AT = 16;
const FLIGHT_SECONDS = 0.3;
const SPARK_SECONDS = 0.3;

/** The wall that a main task asks for, with the stem of its pictures. */
const WALLS: Readonly<Record<number, { name: string; stem: string }>> = {
  1004: { name: 'wall3', stem: 'wall2' },
  2003: { name: 'wall2', stem: 'wall2' },
  3004: { name: 'wall1', stem: 'wall1' },
};

/** Knocks down the wall that the figure touches, and loads its bricks on the figure's back. */
export class CityZaqiangState extends CityWorkState {
  /**
   * It counts up to HIT_INTERVAL, so the head start brings the first blow after 0.44 seconds
   * instead of 0.54.
   */
  private cooldown = HEAD_START;
  private readonly sparks: Prefab[] = [];

  override onEnter(): void {
    const { player } = this;
    player.playAnim(CityPlayerAnim.user_qiaozhuan, true);
    // The effects arrive while the work goes on; blows that fall before then have no spark.
    for (const path of ['city/effect/prefab_city_mid_fix_effect3', 'city/effect/prefab_city_mid_fix_effect4'])
      player.rootView.loadPrefab(path, GameModule.Main, prefab => this.sparks.push(prefab));
  }

  override onUpdate(dt: number): void {
    const { player } = this;
    const wall = player.contactHandler?.wall;
    if (!wall) return this.leaveWork();
    player.steer(1);
    this.cooldown += dt;
    if (this.cooldown < HIT_INTERVAL) return;
    this.cooldown = 0;
    this.hit(wall);
  }

  private hit(wall: Node): void {
    const { rootView, cityPlayerRes } = this.player;
    // The load has to grow before crumble reads it below, or the picture would lag one blow
    // behind.
    cityPlayerRes?.addBrick(BRICKS_A_HIT);
    // The second step undoes the first, so that the wall ends where it stood.
    rootView.addTween(tween(wall).by(0.04, { x: -3, y: -3 }).by(0.04, { x: 3, y: 3 }).start());
    for (let i = 0; i < BRICKS_A_HIT; i++) {
      core.audioMgr.playEffect(MusicRes.StreetSmash, GameModule.Music);
      // The bricks set off 0, 0.03 and 0.06 seconds after the blow, one behind the other.
      rootView.delay(() => this.flyBrick(wall), 0.03 * i);
    }
    this.spark();
    this.crumble(cityPlayerRes?.brickNum ?? 0);
  }

  private crumble(bricks: number): void {
    // The main task decides which wall changes, not the node that was touched. During a task
    // without an entry, blows still load bricks but no wall crumbles.
    const wall = WALLS[User.Instance.getMainTaskId()];
    const building = wall && this.player.rootView.cityBuilding.getBuilding(wall.name);
    if (!building) return;
    // Three bricks give picture 1 and fifteen give picture 5. Rounding up keeps the number whole
    // for a load that is not a multiple of three.
    if (bricks < BROKEN_AT)
      return building.setPicture(`mid/wall/sprite_mid_${wall.stem}_half${Math.ceil(bricks / BRICKS_A_HIT)}`);
    building.changeNextPattern();
    building.hideCollider();
    this.player.changeState(CityFSMState.idle);
    // Reported last, so that whatever it sets off finds the wall broken and the figure idle.
    finishGuideAction(GameConst.MainView_Func_Building_Contact_Finish, wall.name);
  }

  private flyBrick(wall: Node): void {
    const { rootView, cityPlayerRes, node } = this.player;
    // This runs after a delay, when the wall may be gone, and the brick's prefab may not have
    // loaded yet.
    if (!cityPlayerRes?.brick || !wall.isValid) return;
    const from = { x: wall.x + RandomUtil.nextInt(-100, 100), y: wall.y + RandomUtil.nextInt(50, 120) };
    const brick = rootView.place(cityPlayerRes.brick, CityLayer.mid_front, from);
    // The flying brick is only for show: the load was counted at the blow, and this node is
    // discarded after its flight.
    rootView.discardAfter(tween(brick).to(FLIGHT_SECONDS, node.position), brick);
  }

  private spark(): void {
    const { body, rootView } = this.player;
    const spark = this.sparks[RandomUtil.nextInt(1)]?.instantiate();
    if (!spark) return;
    body.addChild(spark).setPosition(80, 78);
    // The spark hangs on the body and moves with the figure until its time is up.
    rootView.delay(() => spark.destroy(), SPARK_SECONDS);
  }
}
