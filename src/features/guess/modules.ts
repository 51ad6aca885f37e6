import { GameModule } from '../../names/GameModule';

export default [GameModule.Guess, GameModule.Share_Guess];
