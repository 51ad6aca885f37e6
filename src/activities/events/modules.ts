import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_CQZX,
  GameModule.Activity_EquipGo,
  GameModule.Activity_Droprush,
  GameModule.Activity_Empress,
  GameModule.Activity_Baqingrongyao,
  GameModule.Activity_Qiuduichongxin,
];
