import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_Sign,
  GameModule.Activity_Supply,
  GameModule.Activity_SevenRush,
  GameModule.Activity_Moren,
  GameModule.Activity_Collection,
  GameModule.Activity_TimedChallenge,
];
