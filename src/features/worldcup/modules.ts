import { GameModule } from '../../names/GameModule';

export default [GameModule.WorldCup_Common];
