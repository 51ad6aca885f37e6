import { beforeAll, expect, it } from 'vitest';
import { AvatarFactory } from '../../../src/common/avatar/AvatarFactory';
import { avatarPictures } from '../../../src/common/avatar/avatarPictures';
import { CommonCheerTeam } from '../../../src/common/avatar/CommonCheerTeam';
import { CommonPlayer } from '../../../src/common/avatar/CommonPlayer';
import type { CommonPlayerAvatar } from '../../../src/common/avatar/CommonPlayerAvatar';
import { PlayerAvatarPool } from '../../../src/common/avatar/PlayerAvatarPool';
import { Title } from '../../../src/common/avatar/Title';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Node } from '../../../src/engine/scene/Node';
import { GameConst } from '../../../src/model/const/GameConst';
import { playGame } from '../harness/playGame';

const game = playGame();
const USUAL = GameConst.default_avatar;
const stage = () => gcore.uiMgr.game!.addChild(new Node('stage'));

async function borrow(count: number, avatar: string, parent: Node): Promise<CommonPlayerAvatar[]> {
  const figures: CommonPlayerAvatar[] = [];
  for (let i = 0; i < count; i++) PlayerAvatarPool.Instance.get(avatar, figure => figures.push(figure), parent);
  await game.advance(0.2);
  return figures;
}

beforeAll(() => game.advance(0.1));

it.each([
  [
    USUAL,
    { zuodabi_a: 'user/zuodabi_d', youxiaxiu_a: 'empty/youxiaxiu', youdatui_a: 'user/youdatui_d', che: undefined },
  ],
  [',,clothes_a,pants_b_q,,ride_kart', { youxiaxiu_a: 'a/youxiaxiu', qunzi_a: 'b/qunzi', che: 'rideT2D/kart/che1' }],
  [
    ',,,pants_b_x,skin_black,ride_ufo',
    { qunzi_a: 'empty/qunzi', youdatui_a: undefined, tou: 'skin_black/tou', che: undefined },
  ],
  ['', { tou: 'skin_fleshcolor/tou', faxing: undefined, qugan_a: undefined }],
])('dresses "%s"', (avatar, slots) => {
  const worn = new Map(
    avatarPictures(avatar).map(({ slot, path }) => [slot, path.replace(/^textures\/cloth_city\/|\/texture$/g, '')]),
  );
  expect(Object.fromEntries(Object.keys(slots).map(slot => [slot, worn.get(slot)]))).toEqual(slots);
});

it('keeps six figures for reuse, in the order of their return', async () => {
  const first = stage();
  const figures = await borrow(7, USUAL, first);
  for (const figure of figures) PlayerAvatarPool.Instance.return(USUAL, figure);
  first.destroy();
  expect(figures.map(figure => figure.hasDestroy)).toEqual([...Array(6).fill(false), true]);
  const [again] = await borrow(1, USUAL, stage());
  expect(again === figures[0] && again!.spineNode.activeInHierarchy).toBe(true);
});

it('hands out no figure to a parent that has gone', async () => {
  const parent = stage();
  const coming = borrow(1, 'hair_gone', parent);
  parent.destroy();
  expect(await coming).toEqual([]);
});

it('wears wings only with the shirt that has them', async () => {
  const [figure] = await borrow(1, 'hair_user,face_user,clothes_shijiebei_s', stage());
  const wings = figure!.spineNode.find('hold_backpiece')!;
  expect([wings.active, wings.siblingIndex, wings.y > 0]).toEqual([true, 0, true]);
  AvatarFactory.Instance.setAvatar(figure!.spine, USUAL);
  expect(wings.active).toBe(false);
});

it('lets pets run after a figure in a chain, and dance together each time they have caught up', async () => {
  const walker = new CommonPlayer();
  walker.init({ skin: 'mimei' }, stage());
  await game.waitFor(() => walker.node?.parent);
  const team = new CommonCheerTeam();
  team.init(walker.node, `${USUAL},,pet_haidiao,pet_meizhoubao,pet_tuolu`);
  core.scheduler.renderUpdateTask(dt => team.update(dt));
  core.scheduler.lateUpdateTask(dt => team.lateUpdate(dt));
  const dances = () => team.cheerArray.map(pet => pet.spine.animation).join();
  await game.waitFor(() => dances() === 'dance2,dance2,dance2');
  walker.node.x += 900;
  await game.waitFor(() => dances().startsWith('move'));
  await game.waitFor(() => dances() === 'dance2,dance2,dance2');
  const places = team.cheerArray.map(pet => pet.node.x);
  expect(places).toEqual([...places].sort((a, b) => b - a));
  expect(places[0]).toBeGreaterThan(800);

  team.updateAvatar(`${USUAL},,pet_tuolu`);
  await game.waitFor(() => dances() === 'dance');
  expect(walker.parent.children).toHaveLength(2);
});

it("counts a champion's stars beyond five", async () => {
  const title = new Title();
  title.init('world_cup_champion', stage(), 7);
  await game.waitFor(() => title.hasInit);
  const lit = () => title.ui.find('spine/starGroup')!.children.filter(star => star.active).length;
  expect([lit(), title.ui.find('spine/specStar')!.active]).toEqual([0, true]);
  title.updateTitle('super_cup_champion', 3);
  expect([lit(), title.ui.find('spine/specStar')!.active]).toEqual([3, false]);
});
