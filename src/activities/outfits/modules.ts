import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Activity_haoli,
  GameModule.Activity_haoli2,
  GameModule.Activity_Magicman,
  GameModule.Activity_Lianhuangou,
  GameModule.Activity_SaiYaRen,
  GameModule.Activity_Wordqiuwang,
];
