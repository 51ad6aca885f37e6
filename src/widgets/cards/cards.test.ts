import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { playerCard, roleCard, shopCell } from '../../../content/kit';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Label } from '../../engine/draw/text/Label';
import { onClick } from '../../engine/input/clicks';
import { instantiate } from '../../engine/prefab/instantiate';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { NodeData } from '../../engine/prefab/PrefabData';
import { Node } from '../../engine/scene/Node';
import { tap } from '../../engine/testing/finger';
import { emptyScreen } from '../../engine/testing/scene';
import { GameConst } from '../../model/const/GameConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { AvatarType } from '../../names/avatar';
import { DropTypes } from '../../names/DropTypes';
import { CardState } from '../../names/squad/member';
import { loadPrefab, loadsDone, startContent } from '../testing/startContent';
import { CardFactory } from './CardFactory';
import { Factory } from './Factory';
import { badgeStars } from './marks/stars';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});

const opened = vi.fn();
let cards: CardFactory;
let itemPrefab: Prefab;

beforeAll(async () => {
  await startContent();
  Object.assign(core.uiMgr, {
    openCommUI: (path: string, _opened: unknown, ...args: unknown[]) => opened(path, ...args),
  });
  cards = new CardFactory();
  cards.init();
  itemPrefab = await loadPrefab('prefab_card_node');
  await loadsDone();
});

beforeEach(() => {
  opened.mockClear();
  error.mockClear();
});

const build = (data: NodeData) => instantiate(data, new Map(), 'test');

const textOf = (card: Node, path: string) => card.find(path)?.get(Label)?.text;
const pictureOf = (card: Node, path: string) => (card.find(path)?.get(Sprite)?.picture as Picture | null)?.path;
const litStars = (card: Node) =>
  [1, 2, 3, 4, 5].filter(i => {
    const star = card.find(`starGroup/star${i}`)!;
    return star.active && !star.find('blank')?.active;
  }).length;

/** The parts that a player would see, without those that every card shows. */
function marks(card: Node): string[] {
  const always = ['sprite_bg', 'sprite_card', 'label_num'];
  return card.children.filter(child => child.active && !always.includes(child.name)).map(child => child.name);
}

const full: [ItemRecord, string[]][] = [
  [{ pic: 'm1001', quality: 5, type: 3, sp: 1, season: 4 }, ['sprite_type', 'sp', 'season']],
  [{ dropType: DropTypes.MemberPiece, pic: 'm1001', quality: 3, type: 0 }, ['sprite_spice', 'line']],
  [{ dropType: DropTypes.randomEquip, pic: 'boots', quality: 4, param: 2, prob: 15 }, ['line', 'prop']],
  [
    { dropType: DropTypes.Equip, pic: 'shoe_3', quality: 3, lv: 12, breakLv: 2, numFlag: 7 },
    ['equipBreak', 'extendEquip'],
  ],
  [{ dropType: DropTypes.equipPiece, pic: 'shoe_3', quality: 3, param2: 7 }, ['equipPiece']],
  [
    { dropType: DropTypes.avatar, type: AvatarType.hair, pic: 'hair_1', quality: 3, trial: 1, timeLimit: 90 },
    ['sprite_trial', 'time'],
  ],
  [{ dropType: DropTypes.coach, pic: 'c2001', quality: 5, sp: 1 }, ['coach_tag']],
  [{ dropType: DropTypes.badge, pic: 'sprite_badge_3', quality: 4, star: 7, num: 3 }, ['starGroup']],
  [{ dropType: DropTypes.Gold, pic: 'icon_money', quality: 2, num: 1 }, []],
];

it('shows of each record what belongs to it and nothing of the record before', async () => {
  const card = itemPrefab.instantiate();
  // Each kind follows each other one, also with pictures still on their way.
  for (const shift of [1, 2, 4, 5]) {
    for (let i = 0; i < full.length; i++) {
      cards.setCard(card, full[(i * shift + 3) % full.length]![0], null, true, true);
      const [record, expected] = full[(i * shift) % full.length]!;
      cards.setCard(card, record, null, true, true);
      await loadsDone();
      expect(marks(card).sort(), JSON.stringify(record)).toEqual([...expected].sort());
      expect(pictureOf(card, 'sprite_card')).toContain(record.pic);
    }
  }
  expect(error).not.toHaveBeenCalled();
});

it.each<[what: string, record: ItemRecord, num: string]>([
  ['no picture, no count', { dropType: 10 }, ''],
  ['an unknown kind and quality', { dropType: 999, pic: 'icon_money', quality: 77, num: 0 }, '0'],
  ['a thousand million', { dropType: DropTypes.Gold, pic: 'icon_money', quality: -1, num: 1e9 }, '10亿'],
  ['nothing at all', {}, ''],
])('shows something for a record with %s', async (_what, record, num) => {
  const card = itemPrefab.instantiate();
  cards.setCard(card, { pic: 'm1001', quality: 5 }, null, true, true, true);
  await loadsDone();
  cards.setCard(card, record, null, true, true, true);
  await loadsDone();
  expect(textOf(card, 'label_num')).toBe(num);
  expect(pictureOf(card, 'sprite_bg')).toMatch(/sprite_item_bg[1-6]/);
  expect(pictureOf(card, 'sprite_card') ?? '').not.toContain('m1001');
});

it('shows the last of several records, whichever pictures come first', async () => {
  const card = itemPrefab.instantiate();
  for (const pic of ['m1001', 'm1002', 'm1003']) cards.setCard(card, { pic: `${pic}_new`, quality: 4 });
  await loadsDone();
  expect(pictureOf(card, 'sprite_card')).toContain('m1003_new');
});

it.each<[record: ItemRecord, own: boolean, dialog: unknown[]]>([
  [{ playerMemberId: 0, memberId: 9, id: 7 }, false, ['role/prefab_commonRoleDetail', 0, 7, undefined, true]],
  [{ playerMemberId: 3, id: 7 }, true, ['role/prefab_commonRoleDetail', 0, 3, undefined, false]],
  [{ dropType: DropTypes.MemberPiece, id: 7 }, false, ['item/prefab_itemDetail', expect.anything()]],
  [{ dropType: DropTypes.Equip }, false, ['item/prefab_itemEquipDetail', expect.anything()]],
  [
    { dropType: DropTypes.casualBox },
    false,
    ['item/prefab_itemCasualDetail', expect.anything(), expect.anything(), false],
  ],
])('opens the dialog of %j', (record, own, dialog) => {
  const card = cards.create(record, emptyScreen(), true, true, false, false, own);
  card.setPosition(300, 300);
  tap(card);
  expect(opened.mock.lastCall).toEqual(dialog);
});

it('leaves taps alone unless it is told, and to its row when it takes none', () => {
  const card = cards.create({ id: 1 }, emptyScreen(), true);
  card.setPosition(300, 300);
  cards.setCard(card, { id: 2 });
  tap(card);
  expect(opened.mock.lastCall?.[2]).toBe(1);
  cards.setCard(card, { id: 3 }, null, false);
  const row = vi.fn();
  card.parent!.setSize(2000, 2000);
  onClick(card.parent!, row);
  tap(card.worldPosition);
  expect([opened.mock.calls.length, row.mock.calls.length]).toEqual([1, 1]);
});

it('tells a screen when the dialog of its equipment closes', () => {
  const closed = vi.fn();
  const record = { dropType: DropTypes.Equip, gotoDetail: true, closeFunc: closed };
  const card = cards.create(record, emptyScreen(), true);
  card.setPosition(300, 300);
  tap(card);
  opened.mock.lastCall?.[2]();
  expect(closed).toHaveBeenCalledOnce();
});

it.each([
  [0, 0, 0],
  [5, 0, 5],
  [6, 1, 1],
  [7, 1, 2],
  [8, 2, 2],
  [11, 2, 5],
  [40, 2, 5],
  [-3, 0, 0],
  [Number.NaN, 0, 0],
])('a badge of %i stars is of tier %i with %i stars', (count, tier, shown) => {
  expect(badgeStars(count)).toEqual({ tier, shown });
});

it.each([
  [1439, '23:59:00'],
  [1440, '1天0小时'],
  [1441, '1天'],
])('an avatar part lent for %i minutes reads %s', (timeLimit, text) => {
  const card = cards.create({ dropType: DropTypes.avatar, type: 2, pic: 'hair_1', trial: 1, timeLimit });
  expect(textOf(card, 'time/txt')).toBe(text);
});

it('fills the cards of players and coaches one after another', async () => {
  const card = cards.createCommonRoleCard(
    { name: '甲', quality: 4, type: 4, star: 3, sp: 1, pic: 'm1001' },
    false,
    true,
  )!;
  await loadsDone();
  expect([textOf(card, 'txt_name'), litStars(card), card.find('lv')!.active]).toEqual(['甲', 3, false]);
  expect(card.find('superStar')!.active).toBe(true);

  cards.setCommonRoleCard(card, { name: '乙', quality: 9, coachId: 5, lv: 8, pic: 'c2001' }, true, true);
  await loadsDone();
  expect([textOf(card, 'txt_name'), litStars(card), textOf(card, 'lv/txt_lv')]).toEqual(['乙', 0, 'Lv.8']);
  expect(pictureOf(card, 'roleMask/sprite_role')).toContain('half_c2001');
  expect(['lv', 'superStar', 'sprite_type'].map(name => card.find(name)!.active)).toEqual([true, false, false]);

  const small = cards.createNormalRoleCard({ quality: 4, star: 3, type: 1 })!;
  expect(textOf(small, 'txt_name')).toBe('3星橙色球员');
  expect(small.find('starGroup')!.active).toBe(false);
  expect(error).not.toHaveBeenCalled();
});

it.each<[PlayerRecord, string]>([
  [{ name: '丙', memberType: 4, attType: 1 }, '丙（射）'],
  [{ name: '丙', memberType: 4, attType: 2 }, '丙（抢）'],
  [{ name: '丙', memberType: 1, attType: 1 }, '丙'],
])('names the player %j %s on a tall card', (record, name) => {
  const card = build(roleCard('role'));
  cards.setRoleCard(card, { ...record, overlapNum: 2, group: 1 }, true, undefined, true);
  expect([textOf(card, 'txt_name'), textOf(card, 'txt_num')]).toEqual([name, '×2']);
  expect(['on', 'appoint'].map(tag => card.find(`tagGroup/${tag}`)!.active)).toEqual([true, false]);
  cards.setRoleViewCard(card, record);
  expect([textOf(card, 'txt_name'), card.find('txt_num')!.active]).toEqual(['丙', false]);
  expect(error).not.toHaveBeenCalled();
});

it('sells an article, then another one that is sold out', async () => {
  const cell = build(shopCell('cell'));
  emptyScreen().addChild(cell);
  cell.setPosition(300, 300);
  const buy = vi.fn();
  const shown = () =>
    ['soldOut', 'sprite_bg_hasBuy', 'cost', 'label_remain'].filter(name => cell.find(`node/${name}`)!.active);
  const goods = { dropType: DropTypes.MemberPiece, pic: 'm1001', name: '碎片', quality: 3, num: 5 };
  cards.setShopCardCommon(cell, goods, 3, 1200, buy, 'icon_diam');
  tap(cell.find('node')!);
  await loadsDone();
  expect(buy).toHaveBeenCalledOnce();
  expect(shown()).toEqual(['cost', 'label_remain']);
  expect([textOf(cell, 'node/cost/label_num'), textOf(cell, 'node/label_remain')]).toEqual(['1200', '剩余：3']);
  expect(pictureOf(cell, 'node/sprite_card')).toContain('player_head');

  cards.setShopCardCommon(cell, { ...goods, dropType: 10, pic: 'item_cup' }, 0, 1200, buy);
  tap(cell.find('node')!);
  await loadsDone();
  expect(buy).toHaveBeenCalledOnce();
  expect(shown()).toEqual(['soldOut', 'sprite_bg_hasBuy']);
  expect(cell.find('node/sprite_spice')!.active).toBe(false);
  expect(error).not.toHaveBeenCalled();
});

it.each<[discount: number | undefined, text: string | null, must: boolean]>([
  [80, '8', false],
  [85, '8.5', false],
  [-1, null, true],
  [100, null, false],
  [undefined, null, false],
])('marks goods at %s percent', (discount, text, must) => {
  const cell = build(shopCell('cell'));
  cards.setDiscount(cell, { discount: 50 });
  cards.setDiscount(cell, { discount });
  const mark = cell.find('discount')!;
  expect(mark.active).toBe(text !== null || must);
  expect(mark.find('must')!.active).toBe(must);
  if (text) expect(textOf(mark, 'txt_num')).toBe(text);
});

it('shows one state of a chosen card, or none', () => {
  const group = build(playerCard('card')).find('stateNode')!;
  const shown = (state: CardState) => {
    cards.setCardState(group, state);
    return group.children.filter(mark => mark.active).map(mark => mark.name);
  };
  expect([CardState.select3, CardState.appoint, CardState.hasOn, CardState.empty].map(shown)).toEqual([
    ['select'],
    ['appoint'],
    ['hasOn'],
    [],
  ]);
});

it('dresses a head by its avatar text and leaves nothing of the one before', async () => {
  const head = new Node('head');
  const parts = ['zuodabi', 'youxiu', 'qugan', 'tou', 'face', 'hair'];
  for (const name of parts) {
    const part = new Node(name);
    part.add(Sprite);
    head.addChild(part);
  }
  cards.setAvatarHead(head, 'hair_9,face_9,clothes_9,pants_9,skin_black');
  cards.setAvatarHead(head, GameConst.default_avatar);
  await loadsDone();
  expect(parts.map(name => pictureOf(head, name)?.replace('/texture', ''))).toEqual([
    'textures/cloth_city/user/zuodabi_d',
    'textures/cloth_city/user/youxiu',
    'textures/cloth_city/user/qugan',
    'skin_fleshcolor/tou',
    'faceT2D/face_user',
    'hairT2D/hair_user',
  ]);
});

it('fills the badge that is there, above its new neighbours', async () => {
  const factory = Factory.Instance;
  await loadsDone();
  const parent = new Node('parent');
  const badge = factory.createBadgeNodeByStr('sprite_badge_3,,,,7', parent, 0.5);
  parent.addChild(new Node('other'));
  await loadsDone();
  expect([litStars(badge), pictureOf(badge, 'sprite_head'), badge.scaleX]).toEqual([
    2,
    'texture/team/sprite_badge_3',
    0.5,
  ]);
  expect(pictureOf(badge, 'starGroup/star1/light')).toContain('red');

  expect(factory.createBadgeNodeByStr('fr', parent, 1, true)).toBe(badge);
  await loadsDone();
  expect([parent.children.length, badge.siblingIndex]).toEqual([2, 1]);
  expect([badge.find('starGroup')!.active, pictureOf(badge, 'sprite_head')]).toEqual([false, 'texture/country/fr']);

  factory.createBadgeNodeByStr('sprite_badge_4,,,,x', parent);
  expect(badge.find('starGroup')!.active).toBe(false);
  expect(factory.createBadgeNodeByStr(undefined, parent)).toBe(badge);
});

it('makes up for a badge that was wanted before its prefab was there', async () => {
  const factory = new Factory();
  const parent = new Node('parent');
  factory.createBadgeNodeByStr('sprite_badge_3', parent);
  await loadsDone();
  const badge = factory.createBadgeNodeByStr('sprite_badge_3', parent);
  await loadsDone();
  expect([parent.children, pictureOf(badge, 'sprite_head')]).toEqual([[badge], 'texture/team/sprite_badge_3']);
});

it.each([
  [0, 0, ''],
  [5, 5, 'star2'],
  [6, 1, 'star3'],
  [11, 5, 'star3'],
])('a hall-of-fame card of %i stars shows %i', async (star, shown, picture) => {
  const parent = new Node('parent');
  const loaded = vi.fn();
  const card = Factory.Instance.createMingRenNode(
    { name: '丁', pic: 'm1005', type: 2, star },
    parent,
    undefined,
    loaded,
  );
  await loadsDone();
  expect(loaded).toHaveBeenCalledOnce();
  expect([card.name, card.find('starGroup')!.active, textOf(card, 'label_name')]).toEqual(['role', shown > 0, '丁']);
  if (shown)
    expect([litStars(card), pictureOf(card, 'starGroup/star1')]).toEqual([shown, expect.stringContaining(picture)]);
});
