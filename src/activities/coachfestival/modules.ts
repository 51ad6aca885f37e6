import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_WuYi, GameModule.Activity_YuanxiaoCoach];
