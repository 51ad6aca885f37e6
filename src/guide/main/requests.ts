import type { Repeats } from '../../net/connection/Insistence';
import type { Command } from '../../net/Replies';

/** Deeds that the server does once however often it is asked. */
const HARMLESS: Repeats = { refused: true, lost: true };
/** It may have been done, and would be done twice. */
const UNLESS_DONE: Repeats = { refused: true };
/** One that got lost is asked again also without a tutorial. */
const QUESTION: Repeats = { refused: true };

const REQUESTS: Partial<Record<Command, Repeats>> = {
  'guide@savePlayerGuide': { ...HARMLESS, isSave: true },
  'guide@drop': HARMLESS,
  'player@guideExpressChest': HARMLESS,
  'player@guideExploreReward': HARMLESS,
  'task@getInfo': QUESTION,
  'task@updateProgress': HARMLESS,
  'task@doneTask': UNLESS_DONE,

  'power@getPowerInfo': QUESTION,
  'power@getArmyInfo': QUESTION,
  'formation@getPowerFormationInfo': QUESTION,
  'power@createPowerMatch': UNLESS_DONE,
  'match@startRound': HARMLESS,
  'match@doUpdate': HARMLESS,
  'match@endMatch': HARMLESS,

  'member@getList': QUESTION,
  'member@getMemberInfo': QUESTION,
  'member@getNpcMemberInfo': QUESTION,
  'cardShop@getInfo': QUESTION,
  'cardShop@getPowerInfo': QUESTION,
  'cardShop@call': UNLESS_DONE,

  'structure@getInfo': QUESTION,
  'structure@upgrade': UNLESS_DONE,
  'structure@getChestInfo': QUESTION,
  'structure@openChestExpress': UNLESS_DONE,
  'structure@receiveGroundChest': UNLESS_DONE,
  'player@getHandupInfo': QUESTION,
  'transport@getTransportList': QUESTION,
  'transport@upTransport': UNLESS_DONE,
  'activity@getList': QUESTION,
  'activity@getInfo': QUESTION,

  'player@getTeamInfo': QUESTION,
  // A name that is refused is the player's to change.
  'player@setName': { lost: true },
};

/** What the steps of the main guide wait for, and when it is asked for again. */
export const repeatsOf = (command: string): Repeats | undefined => REQUESTS[command as Command];
