import { openGame } from '../GamePage.mjs';

/** Seconds of game time in which windows open and lists fill. */
const OPENING = 0.5;
const READY_ACCOUNTS = ['new', 'veteran'];

/** One call of the screenshot command: does its steps in order, and keeps the pictures. */
export class Shooting {
  /** Each with its `name` and its `png`. */
  pictures = [];
  faults = [];
  #page;
  #isInGame = false;
  #viewport = { width: 750, height: 1334 };
  /** What has been done since the last picture; it names the next one. */
  #subject;

  constructor(browser, address) {
    this.browser = browser;
    this.address = address.replace(/\/$/, '');
  }

  /** A step that fails is told and photographed, and the call goes on with the next subject. */
  async run(steps) {
    let hasFailed = false;
    for (const [name, value] of steps) {
      const beginsSubject = ['open', 'path', 'prefab'].includes(name);
      if (hasFailed && !beginsSubject && name !== 'size') continue;
      if (beginsSubject && this.#subject) await this.shot();
      if (beginsSubject) hasFailed = false;
      await this[name](value).catch(error => {
        this.faults.push(`--${name} ${value ?? ''}: ${error.message}`);
        hasFailed = true;
      });
    }
    if (this.#subject || !this.pictures.length) await this.shot();
    await this.#closePage();
  }

  async path(path) {
    await this.#load(path);
    this.#subject = path || 'start';
  }

  async prefab(text) {
    const { module, path } = readView(text);
    await this.#load(`gallery/?module=${module}&path=${path}`);
    this.#subject = path;
  }

  async user(name) {
    await this.#load('');
    await this.#page.enter(name, READY_ACCOUNTS.includes(name) ? name : '');
    this.#isInGame = true;
    await this.#settle();
  }

  async open(text) {
    const { module, path, args } = readView(text);
    const page = await this.#inGame();
    await page.call('closeAll');
    await page.open(path, module, ...args);
    await this.#did(path);
  }

  async close() {
    await (await this.#inGame()).call('closeAll');
    await this.#settle();
  }

  async gm(line) {
    await (await this.#inGame()).call('gm', line);
    await this.#page.rest();
  }

  async tap(node) {
    this.#subject = node.split('/').at(-1);
    await (await this.#anyPage()).tap(node);
    await this.#settle();
  }

  async type(text) {
    const [node, ...words] = text.split(' ');
    await (await this.#anyPage()).write(node, words.join(' '));
    await this.#did(words.join(' '));
  }

  async drag(text) {
    await (await this.#anyPage()).call('drag', ...readNumbers(text, 3));
    await this.#did('drag');
  }

  async see(node) {
    await (await this.#anyPage()).see(node);
    await this.#did(node.split('/').at(-1));
  }

  async wait(ms) {
    await (await this.#anyPage()).wait(readNumbers(ms, 1)[0]);
    this.#subject ??= 'later';
  }

  async play(seconds) {
    await (await this.#anyPage()).call('play', readNumbers(seconds, 1)[0]);
    await this.#page.rest();
    this.#subject ??= 'later';
  }

  async size(text) {
    const [width, height] = text.includes('x') ? readNumbers(text, 2) : [750, ...readNumbers(text, 1)];
    this.#viewport = { width, height };
    if (!this.#page) return;
    if (this.#subject) await this.shot();
    await this.#page.page.setViewportSize(this.#viewport);
    await this.#did(`${width}x${height}`);
  }

  async shot(name = this.#subject ?? 'game') {
    this.#subject = undefined;
    const png = await (await this.#anyPage()).picture();
    this.pictures.push({ name: `${this.pictures.length + 1} ${name}`, png });
  }

  async strip(text) {
    const [count, seconds] = readNumbers(text, 2);
    const subject = this.#subject ?? 'game';
    for (let i = 0; i < count; i++) {
      if (i > 0) await this.#page.call('play', seconds);
      await this.shot(`${subject} +${(i * seconds).toFixed(1)}s`);
    }
  }

  async #load(path) {
    await this.#closePage();
    this.#page = await openGame(this.browser, `${this.address}/${path}`, { viewport: this.#viewport });
    await this.#page.rest();
  }

  async #closePage() {
    this.faults.push(...new Set(this.#page?.errors.map(error => `In the page: ${error}`)));
    await this.#page?.page.close();
    this.#page = undefined;
    this.#isInGame = false;
  }

  async #anyPage() {
    if (!this.#page) await this.#inGame();
    return this.#page;
  }

  async #inGame() {
    if (!this.#isInGame) await this.user('veteran');
    return this.#page;
  }

  async #did(subject) {
    this.#subject = subject;
    await this.#settle();
  }

  async #settle() {
    await this.#page.rest();
    await this.#page.call('play', OPENING);
    await this.#page.rest();
  }
}

function readView(text) {
  const [, module, path, args] = /^([^:]+):(\S+)\s*(.*)$/s.exec(text) ?? [];
  if (!path) throw new Error('MODULE:VIEW is wanted.');
  return { module, path, args: JSON.parse(args || '[]') };
}

function readNumbers(text, least) {
  const numbers = text
    .trim()
    .split(/[x, ]+/)
    .map(Number);
  if (numbers.length < least || numbers.some(Number.isNaN)) throw new Error(`${least} numbers are wanted.`);
  return numbers;
}
