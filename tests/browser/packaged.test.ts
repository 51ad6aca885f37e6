import { it } from 'vitest';
import { playInBrowser } from './game';

const open = playInBrowser();

/** Runs in the page: what the package of a mini game puts there when the game is played inside an advert. */
function surroundWithAdvert(): void {
  Object.assign(globalThis, {
    BXSDK: new Proxy({}, { get: () => () => {} }),
    gameHost: {
      packaging: { kind: 'miniGame', flags: { miniGame: 'wechat' } },
      host: { directPlay: () => ({ isInDirectGameAd: true, isInMask: true }) },
    },
  });
}

it('runs as what its package says it is: inside an advert, the town opens without a login', async () => {
  const page = await open('', surroundWithAdvert);
  await page.waitForTown();
});
