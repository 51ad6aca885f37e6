/** Kinds of server that a command can address. */
export const ServerType = {
  GameServer: 'GameServer',
  Gateway: 'Gateway',
  MatchServer: 'MatchServer',
  FriendServer: 'FriendServer',
  ChatServer: 'ChatServer',
  KFMatchServer: 'KFMatchServer',
  KFSPCup: 'KFSPCup',
  KFTeamBattle: 'KFTeamBattle',
  WorldCup: 'WorldCup',
  Pipei: 'Pipei',
} as const;
export type ServerType = (typeof ServerType)[keyof typeof ServerType];
