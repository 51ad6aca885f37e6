import { GameModule } from '../../names/GameModule';

export default [GameModule.KF_Match_Common];
