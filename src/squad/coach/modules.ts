import { GameModule } from '../../names/GameModule';

export default [GameModule.Coach, GameModule.CoachPlayer, GameModule.CoachCommon];
