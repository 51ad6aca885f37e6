import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_List,
  GameModule.Activity_Common,
  GameModule.Activity_cloth,
  GameModule.Activity_NoticeMonthCard,
];
