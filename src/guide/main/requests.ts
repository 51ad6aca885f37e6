import type { Command } from '../../net/Replies';

/** What the steps of the main guide wait for, and may be done twice: the server does it once, however often it is asked. */
const REPEATABLE: readonly Command[] = [
  'guide@savePlayerGuide',
  'guide@drop',
  'player@guideExpressChest',
  'player@guideExploreReward',
  'player@setName',
  'task@getInfo',
  'task@updateProgress',

  'power@getPowerInfo',
  'power@getArmyInfo',
  'formation@getPowerFormationInfo',
  'match@startRound',
  'match@doUpdate',
  'match@endMatch',

  'member@getList',
  'member@getMemberInfo',
  'member@getNpcMemberInfo',
  'cardShop@getInfo',
  'cardShop@getPowerInfo',

  'structure@getInfo',
  'structure@getChestInfo',
  'player@getHandupInfo',
  'transport@getTransportList',
  'activity@getList',
  'activity@getInfo',
  'player@getTeamInfo',
];

export const isRepeatable = (command: string): boolean => REPEATABLE.includes(command as Command);
