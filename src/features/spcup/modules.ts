import { GameModule } from '../../names/GameModule';

export default [GameModule.SPCup_Common];
