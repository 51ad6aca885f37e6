import { beforeEach, describe, expect, it } from 'vitest';
import { equipmentReward, itemReward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { EquipRecord } from '../../../src/model/records/squad/EquipRecord';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import type { LocalServer } from '../../LocalServer';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { openFunction } from '../../world/functions';
import { playerOf } from '../../world/player';
import { countHeld, give } from '../../world/rewards';
import { piecesOf } from '../../world/squad/outfit/equipment';
import { HOUR } from '../../world/time/periods';

const [ORANGE_SHIRT, RED_SHIRT, BEST_SHIRT] = [3041, 3051, 3131];
const KEEPER = 1;

let server: LocalServer;
let player: TestPlayer;
let luck: number;

const account = () => server.world.accountNamed('veteran')!;
const held = (pic: string) => countHeld(account(), itemReward(pic, 0));
const info = (id: number): EquipRecord => player.ask('equip@getEquipInfo', { id });
const pool = (type: number) => player.ask('cardShop@getCallEquipInfo').typeInfo[type - 1];

function add(equipId: number): number {
  server.world.run(() => give(account(), [equipmentReward(equipId)]));
  return piecesOf(account()).at(-1)!.id;
}

beforeEach(async () => {
  luck = 0.5;
  server = testServer({ random: () => luck });
  player = await TestPlayer.enter(server, 'veteran');
});

it('levels all that a player wears as far as the stones go, and a reset gives them back', () => {
  const id = add(RED_SHIRT);
  const before = held('item_polish');
  for (let n = 0; n < 12; n++) player.ask('equip@upLv', { id });
  expect(before - held('item_polish')).toBe(14);
  player.ask('member@resetEquip', { id });
  expect([info(id).lv, held('item_polish')]).toEqual([1, before]);

  const strength = playerOf(account()).playerBattlePoint;
  player.ask('equip@oneKeyUpLv', { pmId: KEEPER });
  expect(held('item_polish')).toBeLessThan(4);
  expect(playerOf(account()).playerBattlePoint).toBeGreaterThan(strength);
  expect(player.refusal('equip@oneKeyUpLv', { pmId: KEEPER })).toBe('装备强化石不足');
});

it('puts on with one tap only what nobody wears', () => {
  const others = () => piecesOf(account()).filter(({ pmId }) => pmId > KEEPER).length;
  const before = others();
  player.ask('equip@takeOffAllEquip', { pmId: KEEPER });
  player.ask('equip@oneKeyTakeEquip', { pmId: KEEPER });
  expect(piecesOf(account()).filter(({ pmId }) => pmId === KEEPER)).toHaveLength(3);
  expect(others()).toBe(before);
  expect(player.refusal('equip@oneKeyTakeEquip', { pmId: KEEPER })).toBe('没有更好的装备可以穿戴');
});

describe('a break', () => {
  it('that fails costs its materials and leaves luck, which the next one uses up', () => {
    const [id, material] = [add(RED_SHIRT), add(ORANGE_SHIRT)];
    const iron = held('item_iron');
    const attempt = { id, consumeIds: `-1,-2,${material}` };
    expect(player.ask('equip@previewBreak', attempt).prob).toBe(38);
    expect(player.ask('equip@break', attempt)).toMatchObject({ breakFlag: false, breakLv: 0, luckyPoint: 15 });
    expect(held('item_iron')).toBe(iron - 2);
    expect(player.refusal('equip@getEquipInfo', { id: material })).toBe('找不到该装备');
    const again = player.ask('equip@break', { id, consumeIds: '-1,-2,-3' });
    expect(again).toMatchObject({ breakFlag: true, breakLv: 1, luckyPoint: 0, currMaxLv: 60 });
  });

  it.each([
    ['nothing', () => '', '请先选择突破材料'],
    ['the piece itself', (id: number) => `${id}`, '材料不符合要求'],
    ['a better piece', () => `${add(BEST_SHIRT)}`, '材料不符合要求'],
    ['an item twice', () => '-1,-1', '同一件材料不能重复选择'],
    ['more items than there are', () => Array.from({ length: 51 }, (_, i) => -1 - i).join(), '精铁鞋钉不足'],
    ['a foreign piece', () => '-1,9999', '找不到该装备'],
  ])('is refused for %s, and costs nothing', (_what, ids, message) => {
    const id = add(RED_SHIRT);
    expect(player.refusal('equip@break', { id, consumeIds: ids(id) })).toBe(message);
    expect(held('item_iron')).toBe(50);
  });
});

it('gives for a decomposed piece what the preview said, with its stars', () => {
  const id = add(RED_SHIRT);
  const before = held('item_equipstar');
  player.ask('equip@upStar', { id });
  const { reward } = player.ask('equip@previewDecompose', { ids: id });
  expect(player.refusal('equip@decompose', { ids: `${id},${id}` })).toBe('同一件材料不能重复选择');
  const amounts = reward.map(({ pic, num }: RewardRecord) => ({ pic, num }));
  expect(player.ask('equip@decompose', { ids: id }).reward).toMatchObject(amounts);
  expect(held('item_equipstar')).toBe(before + 10);
});

describe('draws', () => {
  it('are free once, and again after the wait', () => {
    player.ask('cardShop@callEquip', { type: 1, times: 1 });
    expect(pool(1)).toMatchObject({ freeTimes: 0, freeLeftTime: 8 * HOUR, itemOneCost: { currNum: 100 } });
    player.ask('cardShop@callEquip', { type: 1, times: 1 });
    server.world.moveClock(8 * HOUR);
    expect(pool(1)).toMatchObject({ freeTimes: 1, freeLeftTime: -1, itemOneCost: { currNum: 99 } });
  });

  it('bring a new club its first suit, also when an advert has paid for the first of them', async () => {
    const newcomer = await TestPlayer.enter(server, 'joe', '');
    const club = server.world.accountNamed('joe')!;
    server.world.run(() => openFunction(club, FuncId.EquipDrop));
    newcomer.ask('advert@viewAdvert', { type: AdType.Equip_shop_huang, skip: 0 });
    expect(piecesOf(club)).toHaveLength(4);
  });

  it.each([
    [10, 0],
    [3, 1400],
    [0, 1800],
  ])('take for ten red ones %i tickets and %i diamonds, and keep their promise', (tickets, diamonds) => {
    server.world.run(() => Object.assign(playerOf(account()), { redItemNum: tickets, diam: 2000 }));
    luck = 0;
    const { reward } = player.ask('cardShop@callEquip', { type: 3, times: 10 });
    expect(playerOf(account())).toMatchObject({ redItemNum: 0, diam: 2000 - diamonds });
    expect(reward.at(-1).quality).toBe(5);
  });
});
