import { Logger } from '../../core/log/Logger';
import { CheerCombination } from '../../model/const/figure/CheerCombination';
import { BattleTeam } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import { BattlePosition } from '../rules/BattlePosition';
import { CheerActor } from './CheerActor';

/** The pets of one side's owner. They dance on through pauses and changes of speed. */
export class CheerTeam {
  private readonly pets: CheerActor[] = [];

  /** Pets for which there is no place stay at home. */
  init(battle: BattleEngine, avatar: string, team: BattleTeam): void {
    const placeOf = team === BattleTeam.left ? BattlePosition.getLeftPetPosition : BattlePosition.getRightPetPosition;
    const skins = avatar
      .split(',')
      .filter(entry => entry.startsWith('pet'))
      .map(entry => entry.replace('pet_', ''))
      .filter((_, index) => placeOf(index));
    let initNum = 0;
    for (const [index, skin] of skins.entries()) {
      const pet = new CheerActor();
      this.pets.push(pet);
      pet.init(skin, placeOf(index)!, battle, () => {
        Logger.info('[battle] pet {} is ready: {}', skin, ++initNum);
        if (initNum === skins.length) this.checkCombination(avatar);
      });
    }
  }

  destroy(): void {
    for (const pet of this.pets) pet.destroy();
  }

  private checkCombination(avatar: string): void {
    const dance = CheerCombination.check(avatar);
    if (dance) for (const pet of this.pets) pet.setIdleAnim(dance.anim);
  }
}
