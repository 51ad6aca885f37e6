import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Douyin,
  GameModule.GameClub,
  GameModule.Wechatoperations,
  GameModule.Activity_WxGroup,
  GameModule.Activity_SetHomePage,
  GameModule.Activity_Revisit,
];
