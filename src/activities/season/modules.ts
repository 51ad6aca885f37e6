import { GameModule } from '../../names/GameModule';

export default [GameModule.OverLord, GameModule.Activity_SeasonResults];
