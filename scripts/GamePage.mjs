const READY_TIME = 20_000;
const NODE_TIME = 10_000;

/** A page of the game in a browser, worked through the hook of `src/engine/boot/announceReady.ts`. */
export class GamePage {
  /** Everything that went wrong in the page. */
  errors = [];

  constructor(page) {
    this.page = page;
    page.on('pageerror', error => this.errors.push(String(error)));
    page.on('console', message => {
      if (message.type() === 'error') this.errors.push(message.text());
    });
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
  }

  async write(path, text) {
    await this.tap(path);
    await this.page.keyboard.type(text);
    await this.page.keyboard.press('Enter');
  }

  /** Opens a view of the game without the way that leads to it. */
  async open(path, module, ...args) {
    const isThere = await this.page.evaluate(([...view]) => window.__game.open(...view), [path, module, ...args]);
    if (!isThere) throw new Error([`${module} has no view ${path}.`, ...this.errors].join('\n'));
  }

  async ready() {
    await this.until(() => window.__ready === true, undefined, READY_TIME, 'The page did not become ready');
  }

  wait(ms) {
    return this.page.waitForTimeout(ms);
  }

  screenshot(path) {
    return this.page.screenshot({ path });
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

/** Opens an address and waits until it is ready. */
export async function openGame(browser, url, viewport = { width: 750, height: 1334 }) {
  const page = new GamePage(await browser.newPage({ viewport }));
  await page.page.addInitScript(() => {
    window.__game = {};
  });
  await page.page.goto(url);
  await page.ready();
  return page;
}
