/*
 * Turns a goto entry into its localized text. `Army` and `Arena` with arguments choose or fill a
 * text by them; other entries are looked up in a table.
 */
import { getText } from '../../core/text/LanguageMgr';

const ARENA_SHOP = '2';

const words = new Map([
  ['Army', 'text00550'],
  ['Drop', 'text01355'],
  ['Match', 'text01356'],
  ['Market', 'text01357'],
  ['Role', 'text01358'],
  ['Cook', 'text01359'],
  ['DailyShop', 'text01360'],
  ['EquipDrop', 'text01361'],
  ['Delivery', 'text01362'],
  ['FaQualifying', 'text01363'],
  ['FaQualifyingTask', 'text01364'],
  ['FaUnion', 'text01365'],
  ['FaUnionTask', 'text01366'],
  ['DailyTask', 'text01367'],
  ['ArmyGroup', 'text01368'],
  ['EventCoachPack', 'text01369'],
  ['WeekChallenge', 'text01370'],
  ['Pay', 'text01371'],
  ['Mingrentangdrop', 'text18539'],
  ['DLSzhyx', 'text18540'],
  ['DLSJdss', 'text18541'],
  ['DLSPass', 'text18542'],
  ['NumberSkill', 'text18543'],
  ['PVPMatchShop', 'text18544'],
  ['Union:caipiao', 'text01375'],
  ['Union:sign', 'text01376'],
  ['Union:donate', 'text01377'],
]);

/** What a list of the ways to get an item calls an entry. Many have no name. */
export function gotoLabel(entry: string): string | undefined {
  // A bare "Army" passes both tests and gets its plain name from the table, while a bare "Arena"
  // has no name there and gives undefined.
  const [word, first, second] = entry.split(':');
  if (word === 'Army' && first !== undefined) return getText('text01372', first, second);
  if (word === 'Arena' && first !== undefined) return getText(first === ARENA_SHOP ? 'text01373' : 'text01374');
  // The key keeps at most two parts: "Union:sign:5" is looked up as "Union:sign", and "Pay:3" as
  // "Pay:3", which finds nothing.
  const key = words.get(entry.split(':', 2).join(':'));
  return key && getText(key);
}
