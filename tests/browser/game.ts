import type { Browser } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { launchChromium } from '../../scripts/chromium.mjs';
import { type GamePage, openGame } from '../../scripts/GamePage.mjs';
import { serveForRun } from '../../scripts/serve.mjs';

/**
 * Gives the tests of one file a browser and a server with no accounts but the ready ones. Answers how to open a page.
 * A test fails when anything in its pages did, whatever else it expects.
 */
export function playInBrowser({
  drawsEveryFrame = false,
} = {}): (path?: string, prepare?: () => void) => Promise<GamePage> {
  let browser: Browser;
  let server: { address: string; stop: () => void };
  let pages: GamePage[] = [];

  beforeAll(async () => {
    [browser, server] = await Promise.all([launchChromium(), serveForRun(inject('build'))]);
  });

  afterEach(async () => {
    const errors = pages.flatMap(page => page.errors);
    await Promise.all(pages.map(page => page.page.close()));
    pages = [];
    expect(errors).toEqual([]);
  });

  afterAll(async () => {
    await browser?.close();
    server?.stop();
  });

  return async (path = '', prepare) => {
    const page = await openGame(browser, `${server.address}/${path}`, { drawsEveryFrame, prepare });
    pages.push(page);
    return page;
  };
}

/** Two people who are well past the tutorial, each in a browser context of his own, once both see their towns. */
export function enterAsTwo(open: () => Promise<GamePage>): Promise<[veteran: GamePage, rival: GamePage]> {
  const enter = async (user: string) => {
    const page = await open();
    await page.enter(user, user);
    return page;
  };
  return Promise.all([enter('veteran'), enter('rival')]);
}
