import { GameModule } from '../../names/GameModule';

export default [GameModule.UnionTeam, GameModule.Rank_UnionTeam];
