import { CommonPlayer } from '../../../common/avatar/CommonPlayer';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { LARGE_CALL } from '../../../names/competitions/stages';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { CHEER_SKIN, CHEERERS, runAcross } from './cheer';

const FIGURES = 5;
const ROAD_END = 700;
/** Where the players get out. */
const DOOR_Y = { car: -30, plane: 20 };
/** Seconds from the first figure to the end of the show. */
const SHOW_TIME = 4.5;

const playSound = (sound: string) => core.audioMgr.playEffect(sound, GameModule.Music);

/** Brings the players of a call by car or by plane, and shows all its rewards when it closes. */
export class MissionCollect extends WindowDialog {
  declare args: [screen: BaseView, rewards: RewardRecord[], price: number];
  protected override readonly settings = { closers: ['btn_skip'] };
  private readonly playerArray: CommonPlayer[] = [];

  protected onOpen(): void {
    const isLarge = this.args[2] === LARGE_CALL;
    const stage = this.getNode('bg')!;
    this.setShown('bg/bg2', isLarge);
    stage.scaleY = 0;
    this.addTween(
      tween(stage)
        .to(0.2, { scaleY: 1 })
        .call(() => (isLarge ? this.flyIn() : this.driveIn()))
        .start(),
    );
  }

  protected override onLeave(): void {
    for (const figure of this.playerArray) figure.destroy();
    gcore.uiMgr.showDropReward(this.args[1]);
  }

  private driveIn(): void {
    const car = this.getNode('carParent/car')!;
    const figure = car.get(Skeleton)!;
    const openDoors = () => {
      playSound(MusicRes.StarCar2);
      this.showPlayers(DOOR_Y.car);
    };
    car.active = true;
    playSound(MusicRes.StarCar1);
    const drive = tween(car)
      .set({ x: ROAD_END })
      .to(0.8, { x: 0 })
      .call(() => figure.play('idle2'))
      .delay(0.5)
      .call(openDoors)
      .delay(1)
      .call(() => figure.play('idle', true))
      .delay(0.2)
      .to(0.8, { x: -ROAD_END })
      .call(() => car.destroy());
    this.addTween(drive.start());
  }

  private flyIn(): void {
    const plane = this.getNode('airParent/air')!;
    const figure = plane.get(Skeleton)!;
    plane.active = true;
    playSound(MusicRes.StarAir);
    figure.play('idel1');
    figure.onComplete = () => {
      figure.onComplete = () => plane.destroy();
      figure.play('idel3');
      this.delayTask(() => this.showPlayers(DOOR_Y.plane), 0.6);
    };
  }

  private showPlayers(doorY: number): void {
    const [, rewards] = this.args;
    for (const [i, { pic }] of rewards.slice(0, FIGURES).entries()) {
      const place = this.getNode(`rolePosGroup/rolePos${i + 1}`)!;
      const marker = this.getNode(`roleGroup/role${i + 1}`)!;
      place.active = true;
      marker.active = true;
      marker.setPosition(0, doorY);
      this.makeFigure(pic, marker, figure => {
        figure.node.setPosition(0, 0);
        figure.playAnim('idle_hua', true);
        this.addOnceTask(() => this.walk(figure, place, i === rewards.length - 1));
      });
    }
    this.delayTask(this.handleClose, SHOW_TIME);
  }

  private walk(figure: CommonPlayer, place: Node, isLast: boolean): void {
    const { x, y } = figure.parent.toLocal(place.worldPosition);
    const arrive = () => {
      figure.playAnim('idle_hua', true);
      if (isLast) this.cheer();
    };
    figure.playAnim('move_hua', true);
    this.addTween(tween(figure.node).to(0.3, { x, y }).call(arrive).start());
  }

  private cheer(): void {
    playSound(MusicRes.StreetCheer);
    for (const [i, cheerer] of CHEERERS.entries()) {
      const run = () => this.makeFigure(CHEER_SKIN, this.getNode('role')!, figure => runAcross(figure, cheerer));
      this.delayTask(run, 0.1 * i);
    }
  }

  private makeFigure(skin: string, parent: Node, onReady: (figure: CommonPlayer) => void): void {
    const figure = new CommonPlayer();
    this.playerArray.push(figure);
    figure.init({ skin }, parent, () => {
      figure.collider.enabled = false;
      onReady(figure);
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mission:prefab_collectStar': MissionCollect['args'];
  }
}
registerComponent('MissionCollect', MissionCollect);
