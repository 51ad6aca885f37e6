import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_DianQiu, GameModule.Activity_Battle];
