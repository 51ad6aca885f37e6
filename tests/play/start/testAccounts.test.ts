import { expect, it, vi } from 'vitest';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { app } from '../../../src/engine/boot/app';
import { GameConst } from '../../../src/model/const/GameConst';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { GameModule } from '../../../src/names/GameModule';
import { playGame } from '../harness/playGame';
import { withoutGuides } from '../harness/withoutGuides';

// What a rich account opens by itself belongs to other features.
const game = playGame({}, /prefab_funcOpen|FuncOpen|prefab_mission/);

it('plays the comic to its end, and hands over to the campaign', async () => {
  withoutGuides();
  await game.enter('new');
  const told: unknown[] = [];
  core.message.on(Events.Event_Guide_Finish, (_, record) => told.push(record));
  const opened = vi.spyOn(core.message, 'dispatchEvent');
  const comic = await game.open('guide/prefab_guide_comic', GameModule.Common);
  await game.advance(6.3);
  expect(opened).toHaveBeenCalledWith(Events.Event_MainView_Func_ShowBattleTops);
  expect(told).not.toContainEqual({ action: GameConst.Guide_Comic_Finish });
  await game.waitFor(() => !comic.isValid, 0.5);
  expect(told.at(-1)).toEqual({ action: GameConst.Guide_Comic_Finish });
  gcore.uiMgr.closeAllDialog();
});

it('gives a new account everything with "admin"', async () => {
  app.emit('keyDown', 'Escape');
  await game.type('Console/bg/input', 'admin');
  await game.tap('Console/bg/btn_send');
  await game.advance(2);
  const user = User.Instance;
  expect([user.diam, user.guide]).toEqual([5000, 'Finish']);
  // It has bought its first vehicle.
  expect(user.gold).toBeGreaterThan(999_000_000);
  expect(user.playerLv).toBeGreaterThan(50);
  expect(user.isFuncOpen(FuncId.Pipei)).toBe(true);
});
