import { later } from '../tasks/later';
import { SyncTask } from '../tasks/SyncTask';
import { RandomUtil } from '../util/RandomUtil';
import { LoaderUtil } from './LoaderUtil';

/** Longest pause after a step, in milliseconds: what the player does goes first. */
const LONGEST_GAP = 100;

/** Preloads one thing after another, with short pauses between. */
export class PreloadLoader {
  private readonly steps = new SyncTask();

  preloadPrefab(path: string, module: string): void {
    this.add(done => LoaderUtil.preloadPrefab(path, module, done));
  }

  /** All code of the module. */
  preloadScript(module: string): void {
    this.add(done => LoaderUtil.preloadScriptDir('', module, done));
  }

  /** Ignored while it runs. What is added meanwhile is taken in its turn. */
  start(): void {
    if (this.steps.size()) this.steps.start();
  }

  private add(preload: (done: () => void) => void): void {
    this.steps.add(next => preload(() => later(next, RandomUtil.nextInt(LONGEST_GAP) / 1000)));
  }
}
