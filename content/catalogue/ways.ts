/*
 * Builds the goto strings that tell where a thing can be had. waysTo first asks stagesDropping for
 * the stages that yield the picture and turns the first few into entries with stageEntry. It then
 * appends the fixed words listed for the picture, or those for the drop type when the picture has
 * no row of its own. The result is two strings joined by semicolons, with one type for each word,
 * so they have to be read side by side.
 */
import { stageEntry } from '../../src/names/competitions/stages';
import { DropTypes } from '../../src/names/DropTypes';
import { GotoType } from '../../src/names/GotoType';
import type { Reward } from './rewards';
import { stagesDropping } from './stages';

/** Words of goto entries, the likeliest first. Each leads to where the thing is given or sold, and has a name in lists. */
const byPic: Record<string, string[]> = {
  icon_exp: ['Army', 'DailyTask'],
  icon_money: ['Cook', 'Army', 'Match', 'Delivery', 'DailyTask'],
  icon_diam: ['DailyTask', 'Arena:1', 'Army', 'Pay'],
  icon_energy: ['DailyShop', 'DailyTask'],
  icon_memberexp: ['Delivery', 'Army', 'Cook', 'Match', 'DailyShop'],
  icon_coachexp: ['ArmyGroup', 'EventCoachPack', 'DailyShop', 'Arena:2'],
  icon_draw: ['DailyTask', 'DailyShop', 'Arena:2'],
  icon_greatdraw: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_equipdraw01: ['WeekChallenge'],
  icon_equipdraw02: ['DailyShop', 'Arena:2'],
  icon_equipdraw03: ['PVPMatchShop'],
  item_polish: ['DailyShop', 'Arena:2'],
  item_equipstar: ['WeekChallenge', 'PVPMatchShop'],
  item_renumber: ['Arena:2'],
  item_medal: ['PVPMatchShop'],
  item_leather: ['WeekChallenge'],
  item_iron: ['WeekChallenge', 'DailyShop'],
  item_crystal: ['PVPMatchShop'],
  item_star: ['DailyShop'],
  item_thread: ['DailyShop'],
  item_playbook: ['DailyShop'],
  item_video: ['PVPMatchShop'],
  item_license: ['FaQualifying'],
  item_talent: ['FaQualifying'],
  item_float1: ['Union:sign'],
  food_salad: ['Delivery'],
  food_pizza: ['Delivery', 'DailyTask'],
  food_sushi: ['Delivery'],
  food_steak: ['Delivery'],
  box_wood: ['DailyTask', 'DailyShop'],
  box_silver: ['DailyTask', 'DailyShop', 'Arena:2'],
  box_gold: ['DailyTask'],
  box_number: ['DailyTask', 'Arena:2'],
  piece_any2: ['Delivery'],
  piece_any3: ['Delivery', 'DailyTask', 'Arena:2'],
  piece_any4: ['Delivery', 'DailyTask', 'Arena:2'],
  piece_any5: ['DailyTask', 'Arena:2'],
  icon_greatrefine: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_refinelock: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_greatempower: ['Mingrentangdrop'],
  icon_pvppoint: ['Arena:1'],
  icon_FAcontribution: ['Union:donate', 'Union:sign'],
  icon_FApoint: ['Union:sign'],
  icon_union: ['FaUnionTask', 'FaUnion'],
  icon_matchpoint: ['PVPMatchShop'],
  icon_daibi: ['Pay'],
  icon_signsucc: ['Market', 'DailyShop'],
  icon_lotteryticket1: ['Union:caipiao', 'Pay'],
  icon_lotteryticket2: ['Union:caipiao'],
  icon_qualifying: ['FaQualifying', 'FaQualifyingTask'],
};

/**
 * Stages come before the fixed words, so without this cap a thing that drops in many stages would
 * push those words far down the list.
 */
const NAMED_STAGES = 4;

/**
 * A fallback for pictures that have no row in byPic; the two tables are not merged. A kind that is
 * absent here as well adds no words.
 */
const byKind: Record<number, string[]> = {
  [DropTypes.streetBox]: ['Army', 'DailyTask'],
  [DropTypes.Member]: ['Drop', 'Market'],
  [DropTypes.MemberPiece]: ['DailyShop'],
  [DropTypes.Cloth]: ['NumberSkill', 'DailyTask', 'Arena:2'],
  [DropTypes.ClothPiece]: ['DailyTask', 'Arena:2'],
  [DropTypes.Equip]: ['EquipDrop'],
  [DropTypes.equipPiece]: ['DailyShop'],
  [DropTypes.coach]: ['EventCoachPack'],
};

/** Where a thing can be had, in the form in which its record carries it. */
export function waysTo({ pic, dropType }: Pick<Reward, 'pic' | 'dropType'>): { gotostr: string; gotoType: string } {
  // The cut comes before the conversion, so the order in which stagesDropping returns its stages
  // decides which ones are named. Fewer than four are taken as they are.
  const stages = stagesDropping(pic).slice(0, NAMED_STAGES).map(stageEntry);
  // An empty row in byPic would still win over the kind, because ?? passes over only null and
  // undefined.
  const words = [...stages, ...(byPic[pic] ?? byKind[dropType] ?? [])];
  // With two stages and the picture icon_pvppoint there are three words, the last being Arena:1,
  // and the screen type is repeated three times. With no words both strings are empty.
  return { gotostr: words.join(';'), gotoType: words.map(() => GotoType.screen).join(';') };
}
