import { it } from 'vitest';
import { playInBrowser } from './game';

const open = playInBrowser({ drawsEveryFrame: true });
const MAIN = 'Root/RootCanvas/Main/ui/main';

it('takes a new name from the first page into the main scene', async () => {
  const page = await open();
  await page.enter('kim');
});

it('takes a player of a host’s page through the splash into the main scene, and by the login scene the next time', async () => {
  const page = await open('?isH5Platform=1&user=kim');
  await page.tap('Root/RootCanvas/Splash/guide/prefab_userAgreementWindow/window/btn_yes');
  await page.see(MAIN);
  await page.page.reload();
  await page.ready();
  const title = 'Root/RootCanvas/LoginSdk/ui/loginsdk';
  await page.tap(`${title}/notice/prefab_notice/window/btn_close`);
  await page.tap(`${title}/btn_server`);
  await page.tap(
    `${title}/serverList/prefab_server_window/window/right/tableview/view/content/prefab_server_right_node`,
  );
  await page.tap(`${title}/btn_login`);
  await page.see(MAIN);
});
