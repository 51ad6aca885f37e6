import { GameModule } from '../../names/GameModule';

export default [GameModule.Pipei, GameModule.MatchRank];
