import { MATERIAL, stageEntry } from '../../src/names/competitions/stages';
import { DropTypes } from '../../src/names/DropTypes';
import { GotoType } from '../../src/names/GotoType';
import type { Reward } from './rewards';
import { stagesDropping } from './stages';

/** Words of goto entries, the likeliest first. */
const byPic: Record<string, string[]> = {
  icon_exp: ['Army', 'DailyTask'],
  icon_money: ['Cook', 'Army', 'Match', 'Delivery', 'DailyTask'],
  icon_diam: ['DailyTask', 'Arena:1', 'Army', 'Pay'],
  icon_energy: ['DailyShop', 'DailyTask'],
  icon_memberexp: ['Delivery', 'Army', 'WeekChallenge', 'DailyShop'],
  icon_coachexp: ['WeekChallenge', 'Union:donate', 'EventCoachPack'],
  icon_draw: ['DailyTask', 'DailyShop', 'Arena:2'],
  icon_greatdraw: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_equipdraw01: ['EquipDrop', 'DailyShop'],
  icon_equipdraw02: ['EquipDrop', 'WeekChallenge'],
  icon_equipdraw03: ['EquipDrop', 'FaQualifying'],
  item_polish: ['EquipDecompose', 'DailyShop'],
  item_equipstar: ['EquipDecompose'],
  item_renumber: ['EquipDecompose'],
  item_medal: ['PVPMatchShop'],
  item_leather: ['WeekChallenge'],
  box_number: ['DailyTask', 'Arena:2'],
  icon_greatrefine: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_refinelock: ['Mingrentangdrop', 'PVPMatchShop'],
  icon_greatempower: ['Mingrentangdrop', 'FaUnion'],
  icon_pvppoint: ['Arena:1'],
  icon_FAcontribution: ['Union:donate', 'Union:sign'],
  icon_FApoint: ['Union:donate', 'Union:sign'],
  icon_union: ['FaUnionTask', 'FaUnion'],
  icon_league: ['Match'],
  icon_matchpoint: ['PVPMatchShop'],
  icon_daibi: ['Pay'],
  icon_goldbrick: ['Pay'],
  icon_signsucc: ['Market', 'Match'],
  icon_lotteryticket1: ['Union:caipiao', 'Union:sign'],
  icon_lotteryticket2: ['Union:caipiao'],
  icon_qualifying: ['FaQualifying', 'FaQualifyingTask'],
};

const NAMED_STAGES = 4;

const byKind: Record<number, string[]> = {
  [MATERIAL]: ['DailyShop'],
  [DropTypes.streetBox]: ['Army', 'DailyTask'],
  [DropTypes.casualBox]: ['Delivery', 'DailyTask'],
  [DropTypes.Member]: ['Drop', 'Market'],
  [DropTypes.MemberPiece]: ['Drop', 'Arena:2'],
  [DropTypes.casualPiece]: ['Delivery', 'Arena:2'],
  [DropTypes.Cloth]: ['NumberSkill', 'DailyTask', 'Arena:2'],
  [DropTypes.ClothPiece]: ['DailyTask', 'Arena:2'],
  [DropTypes.Equip]: ['EquipDrop'],
  [DropTypes.equipPiece]: ['EquipDrop'],
  [DropTypes.equipBreak]: ['EquipDrop', 'ArmyGroup'],
  [DropTypes.coach]: ['EventCoachPack'],
};

/** Where a thing can be had, in the form in which its record carries it. */
export function waysTo({ pic, dropType }: Pick<Reward, 'pic' | 'dropType'>): { gotostr: string; gotoType: string } {
  const stages = stagesDropping(pic).slice(0, NAMED_STAGES).map(stageEntry);
  const words = [...stages, ...(byPic[pic] ?? byKind[dropType] ?? [])];
  return { gotostr: words.join(';'), gotoType: words.map(() => GotoType.screen).join(';') };
}
