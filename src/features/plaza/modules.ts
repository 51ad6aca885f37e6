import { GameModule } from '../../names/GameModule';

export default [GameModule.Union, GameModule.UnionUI, GameModule.UnionShop, GameModule.Huache, GameModule.RankHuache];
