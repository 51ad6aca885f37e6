import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Mix, GameModule.Activity_BuildTeam, GameModule.Activity_LeagueOpen];
