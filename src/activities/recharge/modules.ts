import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_FirstCharge,
  GameModule.Activity_FirstChargeGift,
  GameModule.Activity_AccumulateCharge,
  GameModule.Activity_DailyCharge,
  GameModule.Activity_LeiChong,
  GameModule.Activity_WeekCharge,
  GameModule.Activity_DailyGift,
  GameModule.Activity_YiYuanTeHui,
];
