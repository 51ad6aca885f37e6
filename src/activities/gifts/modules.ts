import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Valentine, GameModule.Activity_Yuandan];
