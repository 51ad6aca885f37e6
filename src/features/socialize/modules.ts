import { GameModule } from '../../names/GameModule';

export default [GameModule.Socialize, GameModule.Share_Drop, GameModule.Share_Equip];
