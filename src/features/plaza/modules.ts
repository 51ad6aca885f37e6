import { GameModule } from '../../names/GameModule';

export default [
  GameModule.Union,
  GameModule.UnionUI,
  GameModule.UnionShop,
  GameModule.Huache,
  GameModule.RankHuache,
  GameModule.Scene,
  GameModule.Scene_Coffee,
  GameModule.Scene_Laolunsi,
  GameModule.CoffeeInvite,
  GameModule.CoffeeRank,
];
