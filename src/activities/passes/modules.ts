import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_WarOrder,
  GameModule.Activity_ChallengePass,
  GameModule.Activity_RankPassMix,
  GameModule.Activity_ZiYuanPass,
  GameModule.Activity_WorldCupOrder,
  GameModule.Activity_DLS,
];
