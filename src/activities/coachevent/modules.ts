import { GameModule } from '../../names/GameModule';

export default [GameModule.Activity_Coach];
