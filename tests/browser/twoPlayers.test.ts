/*
 * Brings two players into a match twice, first against each other and then as a team, each on a
 * page of his own. Steps that both take run side by side through `each`; where one has to wait for
 * the other, the pages are awaited in turn. `seeMatchOut` brings both matches to their end.
 */
import { it } from 'vitest';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { enterAsTwo, playInBrowser } from './game';

const open = playInBrowser();
const ROOM = 'prefab_teambattle_team/window';
const RESULT = 'prefab_battle_result/label_close';
const LONG = 60_000;

async function enterCompetition(page: GamePage, button: string): Promise<void> {
  await page.tap('prefab_topnav/btn_bisai');
  await page.tap('pageTag/page2');
  await page.tap(`pages/page2/${button}`);
}

/** Once both are in the match, the server's clock is moved past its end, and they see the rest as fast as can be. */
async function seeMatchOut(pages: GamePage[]): Promise<void> {
  // Both have to be in before the clock jumps, or it would move while one is still on his way. One
  // page sends the command for both, since the clock is the server's.
  await Promise.all(pages.map(page => page.see('prefab_battle_zhanshu', LONG)));
  await pages[0].call('gm', 'clock 20m');
  await Promise.all(
    pages.map(async page => {
      while (!(await page.call('find', RESULT))) await page.call('play', 2);
      await page.tap(RESULT);
    }),
  );
}

it('lets two people play against each other on the ladder, and together in a team', { timeout: 300_000 }, async () => {
  const both = await enterAsTwo(open);
  const [host, guest] = both;
  const each = (act: (page: GamePage) => Promise<void>) => Promise.all(both.map(act));

  await each(page => enterCompetition(page, 'btn_pipei'));
  await each(page => page.see('box/1/bot'));
  await each(page => page.tap('prefab_pipei_detail/btn_pipei'));
  await seeMatchOut(both);
  await each(page => page.tap('prefab_pipei/bot/btn_record'));
  await Promise.all([host.see('绿茵宿敌'), guest.see('绿茵老将')]);
  await each(page => page.tap('prefab_pipei/top/btn_back'));

  await each(page => enterCompetition(page, 'btnTeam'));
  await host.tap('missions/tableview/view/content/0');
  await host.tap('prefab_teambattle_join/window/btn_create');
  await host.tap('prefab_teambattle_create/window/btn_create');
  // The room has to stand before the guest looks for it in the list.
  await host.see(ROOM);
  await guest.tap('missions/tableview/view/content/0');
  await guest.tap('prefab_teambattle_join/window/tableview/view/content/prefab_teambattle_joinnode/right/btn_join');
  await guest.tap(`${ROOM}/btn_ready`);
  await host.see(`${ROOM}/back/sprite_ready`);
  await host.tap(`${ROOM}/btn_battle`);
  await guest.tap('prefab_embattle/bot/menu/btn_start');
  // Waiting for the guest's mark fixes the order: his start has reached the host's screen before
  // the host gives his own.
  await host.see('prefab_embattle/bot/team/back/sprite_ready');
  await host.tap('prefab_embattle/bot/menu/btn_start');
  await seeMatchOut(both);
  await each(page => page.see(ROOM));
});
