import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { GoalPlace } from '../../names/match/pitch';
import { GoalPart } from './GoalPart';

/** The floors of the grounds that don't have the usual one. */
const FLOORS: Record<number, number> = { 1: 1, 6: 3 };
const USUAL_FLOOR = 2;

/** What lies behind whoever stands in a goal. */
export class DoorFloor extends GoalPart {
  protected load(onReady: () => void): void {
    const { resLoader, data } = this.battle;
    const floor = User.Instance.battleBg || (FLOORS[data.bg || 1] ?? USUAL_FLOOR);
    resLoader.loadPrefab('prefab_door_floor', GameModule.Battle, prefab => {
      this.stand(prefab.instantiate(), GoalPlace.floor);
      const path = `texture/door/sprite_door_floor${floor}/spriteFrame`;
      resLoader.setSpriteFrame(path, GameModule.Battle, this.node.find('sprite_floor')!);
      onReady();
    });
  }
}
