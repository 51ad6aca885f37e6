import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Chongxing, GameModule.Activity_Valentine, GameModule.Activity_Women];
