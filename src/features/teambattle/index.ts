export { TeamBattle } from './TeamBattle';
export { TeamBattleCreate } from './TeamBattleCreate';
export { TeamBattleInvite } from './TeamBattleInvite';
export { TeamBattleJoin } from './TeamBattleJoin';
export { TeamBattleTeam } from './TeamBattleTeam';
