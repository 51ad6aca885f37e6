import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_Mix,
  GameModule.Activity_BuildTeam,
  GameModule.Activity_LeagueOpen,
  GameModule.Activity_LeagueRush,
  GameModule.Activity_LeagueRush2,
  GameModule.Activity_RushMatch,
];
