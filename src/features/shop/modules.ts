import { GameModule } from '../../names/GameModule';

export default [GameModule.Shop, GameModule.GoldShop];
