import { GameModule } from '../../names/GameModule';

export default [GameModule.BisaiEnter];
