import '../../../server/host/publisher.js';
import { beforeAll, expect, it } from 'vitest';
import { Config } from '../../../src/core/config/Config';
import type { Node } from '../../../src/engine/scene/Node';
import { screen } from '../../../src/engine/scene/Screen';
import { GameModule } from '../../../src/names/GameModule';
import { playGame } from '../harness/playGame';
import { withoutGuides } from '../harness/withoutGuides';

// This host keeps the screen's upper and lower edge for itself.
const game = playGame({ flags: { isH5Platform: '1' } });

beforeAll(() => {
  withoutGuides();
  return game.enterByHost();
});

const edgesOf = (node: Node) => {
  const { y, height } = node.worldBounds();
  return { low: y, high: y + height };
};

it.each([
  ['prefab_arenaView', GameModule.Arena, 'sprite_top', 'bg/sprite_ground_bg/common'],
  ['prefab_mission', GameModule.Mission, 'title', 'task'],
  ['equipShop/equipShopMain', GameModule.Equip, 'top', 'content/prefab_equipDrop/tags'],
])(
  'the title bar of %s stands below what the host lays over the screen, and covers nothing',
  async (path, module, bar, next) => {
    const { name } = await game.open(path, module);
    const part = await game.waitFor(`${name}/${next}`);
    await game.advance(0.1);
    const title = edgesOf(await game.waitFor(`${name}/${bar}`));
    expect(title.high).toBe(screen.height - Config.Instance.offset_top);
    expect(edgesOf(part).high).toBeLessThanOrEqual(title.low);
  },
);

it('keeps in a board that is lower here all that lies in it', async () => {
  const { name } = await game.open('prefab_arenaView', GameModule.Arena);
  const board = await game.waitFor(`${name}/bg/sprite_ground_bg/content`);
  await game.advance(0.1);
  const [first, last] = ['ItemList/view/content/competitor1', 'btn_change'].map(path =>
    edgesOf(board.find(`prefab_competitorView/${path}`)!),
  );
  expect(first!.high).toBeLessThan(edgesOf(board).high);
  expect(last!.low).toBeGreaterThan(edgesOf(board).low);
});
