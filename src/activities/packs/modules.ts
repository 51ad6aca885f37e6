import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Liangou, GameModule.Activity_Valentine, GameModule.Activity_Women];
