import '../../gallery/demos';
import { expect, it } from 'vitest';
import { gcore } from '../../src/core/gcore';
import { Skeleton } from '../../src/engine/motion/skeleton/Skeleton';
import { playGame } from './harness/playGame';

const game = playGame();
const FIGURES = 'club/ground/grass/figures';

it('shows the club with a list that glides on after a drag, and springs back at its end', async () => {
  void gcore.uiMgr.changePrefabScene('Gallery', 'gallery', 'club');
  await game.waitFor(() => game.textOf('club/league')?.includes('银港水手'));
  const content = await game.waitFor('club/league/list/view/content');
  const top = content.y;
  await game.drag('club/league', 'club/league/label_title');
  const dragged = content.y;
  await game.advance(2);
  expect(dragged).toBeGreaterThan(top);
  expect(content.y).toBeGreaterThan(dragged);
  await game.drag('club/league', 'club/ground/btn_say', 0.1);
  expect(content.y).toBeLessThan(top);
  await game.advance(2);
  expect(content.y).toBeCloseTo(top);
});

it('opens a dialog that grows, and closes it by its mask', async () => {
  await game.tap('club/gifts/btn_gifts');
  const window = await game.waitFor('gifts/window');
  expect(window.scaleX).toBeLessThan(1);
  await game.advance(0.5);
  expect(window.scaleX).toBe(1);
  await game.tap('gifts/mask');
  expect(window.isValid).toBe(false);
});

it('lets the manager say what was written', async () => {
  await game.type('club/ground/input_words', '加油！');
  await game.tap('club/ground/btn_say');
  expect(game.textOf(`${FIGURES}/manager/bubble`)).toBe('加油！');
});

it('gives the striker something else to do at each tap', async () => {
  const striker = (await game.waitFor(`${FIGURES}/striker/body`)).get(Skeleton)!;
  await game.waitFor(() => striker.animation === 'shoot');
  await game.tap(`${FIGURES}/striker`);
  expect(striker.animation).toBe('jump_heading_shoot');
});

it('sends the manager to the coach, who greets him and sees him off', async () => {
  const coach = `${FIGURES}/coach/bubble`;
  await game.tap('club/ground/grass/spot');
  await game.waitFor(() => game.textOf(coach) === '经理来了，开练！');
  await game.tap('club/ground/grass');
  await game.waitFor(() => game.textOf(coach) === '慢走，下次再来！');
});
