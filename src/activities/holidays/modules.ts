import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Women, GameModule.Activity_Yuandan];
