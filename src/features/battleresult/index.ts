export { BattleCommonResult } from './BattleCommonResult';
