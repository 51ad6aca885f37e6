import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Mingrentang, GameModule.Activity_Mingrentangzhuli];
