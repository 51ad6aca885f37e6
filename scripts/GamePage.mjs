const READY_TIME = 40_000;
const NODE_TIME = 45_000;
/** A page has come to rest when it has asked for nothing for so long. One that never does is waited for no longer than this. */
const QUIET_TIME = 200;
const LONGEST_UNREST = 5000;

/** A page of the game in a browser, worked through the hook of `src/engine/boot/announceReady.ts`. */
export class GamePage {
  /** Everything that went wrong in the page. */
  errors = [];
  #loads = new Set();
  #lastAsked = 0;

  constructor(page) {
    this.page = page;
    page.on('pageerror', error => this.errors.push(String(error)));
    page.on('console', message => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
    const asked = () => {
      this.#lastAsked = Date.now();
    };
    page.on('request', request => this.#loads.add(request));
    for (const end of ['requestfinished', 'requestfailed'])
      page.on(end, request => this.#loads.delete(request) && asked());
    page.on('websocket', socket => socket.on('framesent', asked));
  }

  /** Waits until an active node is at the path. */
  async see(path, timeout = NODE_TIME) {
    await this.until(path => window.__game.find(path), path, timeout, `No node at ${path}`);
  }

  /** As soon as a finger can reach the node: windows take a moment to open. */
  async tap(path) {
    await this.see(path);
    const tap = () => this.page.evaluate(tapNode, path);
    const end = Date.now() + NODE_TIME;
    for (let obstacle = await tap(); obstacle; obstacle = await tap()) {
      if (Date.now() > end) throw new Error(obstacle);
      await this.wait(100);
    }
  }

  /** Logs in on the first page and waits for the main scene. */
  async enter(user, password = '') {
    const login = 'Root/RootCanvas/Login/ui/login';
    await this.write(`${login}/input_username/input`, user);
    if (password) await this.write(`${login}/input_password/input`, password);
    await this.tap(`${login}/btn_login`);
    await this.see('Root/RootCanvas/Main/ui/main');
    await this.waitForTown();
  }

  /** Waits until the town's loading screen has gone. */
  async waitForTown() {
    await this.until(() => window.__game.isTownSeen(), undefined, READY_TIME, 'The town did not show');
  }

  async write(path, text) {
    await this.tap(path);
    await this.page.keyboard.type(text);
    await this.page.keyboard.press('Enter');
  }

  /** Opens a view of the game without the way that leads to it. */
  async open(path, module, ...args) {
    const isThere = await this.call('open', path, module, ...args);
    if (!isThere) throw new Error([`${module}:${path} did not open.`, ...this.errors.splice(0)].join('\n'));
  }

  async ready() {
    await this.until(() => window.__ready === true, undefined, READY_TIME, 'The page did not become ready');
  }

  wait(ms) {
    return this.page.waitForTimeout(ms);
  }

  /** Calls a function of the hook. */
  call(name, ...args) {
    return this.page.evaluate(([name, args]) => window.__game[name](...args), [name, args]);
  }

  /** Waits until what the page has asked for is there. */
  async rest() {
    const start = Date.now();
    const isBusy = () => this.#loads.size > 0 || Date.now() - Math.max(start, this.#lastAsked) < QUIET_TIME;
    while (isBusy() && Date.now() - start < (this.#loads.size > 0 ? NODE_TIME : LONGEST_UNREST)) await this.wait(40);
  }

  /** Draws the present frame, and answers it as a PNG file's bytes. */
  async picture() {
    return Buffer.from((await this.call('picture')).split(',')[1], 'base64');
  }

  async until(test, argument, timeout, message) {
    try {
      await this.page.waitForFunction(test, argument, { timeout });
    } catch {
      throw new Error([`${message} within ${timeout / 1000} s.`, ...this.errors].join('\n'));
    }
  }
}

/** Runs in the page. Answers why the node could not be tapped. */
function tapNode(path) {
  try {
    window.__game.tap(path);
  } catch (error) {
    return error.message;
  }
}

/** Opens an address and waits until it is ready. Without a graphics card, drawing takes most of the time: it is left out unless asked for. `prepare` runs in the page before all else. */
export async function openGame(
  browser,
  url,
  { viewport = { width: 750, height: 1334 }, drawsEveryFrame = false, prepare = () => {} } = {},
) {
  const page = new GamePage(await browser.newPage({ viewport }));
  await page.page.addInitScript(() => {
    window.__game = {};
  });
  await page.page.addInitScript(prepare);
  await page.page.goto(url);
  await page.ready();
  if (!drawsEveryFrame) await page.call('stopDrawing');
  return page;
}
