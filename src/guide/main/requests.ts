import type { Repeats } from '../../net/connection/Insistence';
import type { Command } from '../../net/Replies';

/** Questions, and deeds that the server does once however often it is asked. */
const HARMLESS: Repeats = { refused: true, lost: true };
/** It may have been done, and would be done twice. */
const UNLESS_DONE: Repeats = { refused: true };

const REQUESTS: Partial<Record<Command, Repeats>> = {
  'guide@savePlayerGuide': { ...HARMLESS, isSave: true },
  'guide@drop': HARMLESS,
  'player@guideExpressChest': HARMLESS,
  'player@guideExploreReward': HARMLESS,
  'task@getInfo': HARMLESS,
  'task@updateProgress': HARMLESS,
  'task@doneTask': UNLESS_DONE,

  'power@getPowerInfo': HARMLESS,
  'power@getArmyInfo': HARMLESS,
  'formation@getPowerFormationInfo': HARMLESS,
  'power@createPowerMatch': UNLESS_DONE,
  'match@startRound': HARMLESS,
  'match@doUpdate': HARMLESS,
  'match@endMatch': HARMLESS,

  'member@getList': HARMLESS,
  'member@getMemberInfo': HARMLESS,
  'member@getNpcMemberInfo': HARMLESS,
  'cardShop@getInfo': HARMLESS,
  'cardShop@getPowerInfo': HARMLESS,
  'cardShop@call': UNLESS_DONE,

  'structure@getInfo': HARMLESS,
  'structure@upgrade': UNLESS_DONE,
  'structure@getChestInfo': HARMLESS,
  'structure@openChestExpress': UNLESS_DONE,
  'structure@receiveGroundChest': UNLESS_DONE,
  'player@getHandupInfo': HARMLESS,
  'transport@getTransportList': HARMLESS,
  'transport@upTransport': UNLESS_DONE,
  'activity@getList': HARMLESS,
  'activity@getInfo': HARMLESS,

  'player@getTeamInfo': HARMLESS,
  // A name that is refused is the player's to change.
  'player@setName': { lost: true },
};

/** What the steps of the main guide wait for, and when it is asked for again. */
export const repeatsOf = (command: string): Repeats | undefined => REQUESTS[command as Command];
