import { gcore } from '../../src/core/gcore';
import { BaseView } from '../../src/core/view/BaseView';
import { ModuleCommon } from '../../src/core/view/UIManager';
import { touches } from '../../src/engine/input/TouchHub';
import type { PointData } from '../../src/engine/pixi';
import { director } from '../../src/engine/scene/Director';
import type { Node } from '../../src/engine/scene/Node';
import { reachableSpot } from '../../src/engine/testing/finger';
import { User } from '../../src/model/User';
import { GameScene } from '../../src/names/GameScene';
import { pageHook } from '../../src/start/pageHook';
import type { Game } from '../play/harness/Game';
import { disagreements } from './disagreements';
import { Findings } from './Findings';
import { Memory, type Offer } from './Memory';
import type { Move } from './Move';
import { movesAt } from './movesAt';
import { Sight } from './Sight';
import { Stay } from './Stay';
import { placeFault, textOn, wordFault } from './textFaults';
import { watchLog } from './watchLog';
import type { Way } from './ways';

/** A view that is opened without the way that leads to it. */
export interface Entrance {
  module: string;
  path: string;
  args?: unknown[];
  /** In place of opening it. */
  way?: Way;
}

/** How long an exploration lasts: in moves, or by the game's clock. */
export interface Length {
  moves?: number;
  minutes?: number;
}

interface Choice extends Offer {
  move: Move;
  node: Node;
  spot: PointData;
}

/** Seconds after a move, in which windows open and replies come. */
const REST = 0.7;
/** Seconds that he waits for something to do. A match may have to be watched to its end. */
const PATIENCE = { usual: 30, inMatch: 900 };
/** Seconds in which a connection comes back, and all that was missed is told. */
const SETTLING = 20;
/** Of like nodes, such as the rows of a list, he tells so many apart. */
const LIKE_NODES = 5;

const HASTY_TAPS = { count: 2, pause: 0.15 };

/** Messages and rewards may well lie on each other. */
function doubleFault(views: BaseView[]): string | undefined {
  const open = views
    .filter(({ node, module, prefabPath }) => node.activeInHierarchy && prefabPath && module !== ModuleCommon)
    .map(({ module, prefabPath }) => `${module}:${prefabPath}`);
  const twin = open.find((name, i) => open.indexOf(name) < i);
  return twin && `${twin} is open twice.`;
}

/** A player who tries whatever he can reach, the least tried first, and notes what goes wrong. */
export class Explorer {
  readonly findings = new Findings();
  private readonly memory = new Memory();
  /** What showed before the entrance was opened: touching it is a way out of the feature. */
  private outside = new Set<Node>();
  private readonly random = () => this.game.platform.random();

  constructor(
    private readonly game: Game,
    private readonly user: string,
    /** Errors that are brought about on purpose. */
    private readonly excused?: RegExp,
    /** He presses on while his last tap is still being answered. */
    private readonly isHasty = false,
  ) {}

  /** Logs in, and runs commands of the developer console. Some count only from the next login on: unless they have begun a match, he logs in anew. */
  enter(commands: string[] = []): Promise<void> {
    return this.watched(async () => {
      await this.look();
      await this.game.enter(this.user);
      for (const command of commands) pageHook.gm(command);
      await this.game.advance(2 * REST);
      if (commands.length && !User.Instance.inBattle) await this.game.enterAgain(this.user);
    });
  }

  /** With an entrance, he opens it anew whenever he has left its feature. He ends early where he can't go on. */
  explore({ moves = Infinity, minutes = Infinity }: Length, entrance?: Entrance): Promise<void> {
    return this.watched(async () => {
      const { clock } = this.game;
      const end = clock.now() + minutes * 60_000;
      let sight = entrance ? await this.open(entrance) : await this.look();
      for (let made = 0; made < moves && clock.now() < end && sight; made++) {
        const choice = await this.findChoice(sight);
        sight = choice ? await this.make(choice, sight) : await this.breakOut();
        const hasLeft = entrance?.way
          ? !entrance.way.isThere()
          : (choice && this.outside.has(choice.node)) || (sight && this.isOutside(sight));
        if (entrance && hasLeft) sight = await this.open(entrance);
      }
      this.outside.clear();
    });
  }

  /** Lets all come to rest, and holds what the client knows of the player against the server. */
  compare(): Promise<void> {
    return this.watched(async () => {
      await this.game.advance(SETTLING);
      if (gcore.uiMgr.sceneName !== GameScene.Main) await this.game.enter(this.user);
      for (const fault of disagreements(this.game.server.world)) this.findings.fault(fault);
    });
  }

  private async watched(work: () => Promise<void>): Promise<void> {
    const stop = watchLog(fault => this.excused?.test(fault) || this.findings.fault(fault));
    await work().catch(error => console.error('The exploration ended:', error));
    stop();
  }

  private async open({ module, path, args = [], way }: Entrance): Promise<Sight | undefined> {
    pageHook.closeAll();
    await this.game.advance(REST);

    this.outside = new Set(new Sight().shown);
    this.findings.begin();
    this.findings.step(`open ${module}:${path}`);
    if (way) return way.enter(this.game).then(() => this.look());
    const opening = pageHook.open(path, module, ...args);
    await this.game.advance(REST);
    return (await opening) ? this.look() : undefined;
  }

  private isOutside({ window, views }: Sight): boolean {
    const isNew = (node: Node) => !this.outside.has(node) && node.parent !== gcore.uiMgr.notifyLayer;
    return !window && !User.Instance.inBattle && !views.some(({ node }) => isNew(node));
  }

  private async make(choice: Choice, before: Sight): Promise<Sight> {
    const { move, node, spot, key } = choice;
    if (!before.window && !this.outside.size && move.kind !== 'often') this.findings.begin();
    this.findings.step(`${move.name} ${node.path}`);
    await move.make({ game: this.game, user: this.user, spot, random: this.random }, node);
    if (this.isHasty) await this.pressOn(spot);
    await this.game.advance(REST);
    const after = await this.look();
    // To answer a question that lies over a window is never in vain, however often it is asked.
    const hasAnswered = before.cover && !before.cover.activeInHierarchy && after.window === before.window;
    if (before.window && !hasAnswered) Stay.with(before.window).note(key);
    this.memory.note(choice, before.place, after.place);
    if (before.window && after.window !== before.window && (!after.window || !before.window.activeInHierarchy))
      Stay.end(before.window);
    return after;
  }

  private async pressOn(spot: PointData): Promise<void> {
    for (let taps = 0; taps < HASTY_TAPS.count; taps++) {
      await this.game.advance(HASTY_TAPS.pause);
      touches.press(spot);
      touches.release(spot);
    }
  }

  /** Waits until there is something to do. Nothing comes of it on a screen without a way out. */
  private async findChoice(first: Sight): Promise<Choice | undefined> {
    let sight = first;
    // Apart, or what follows on a long match would get no time at all.
    const waited = { usual: 0, inMatch: 0 };
    const where = () => (User.Instance.inBattle ? 'inMatch' : 'usual');
    while (waited[where()]++ < PATIENCE[where()]) {
      const choice = this.choose(sight);
      if (choice) return choice;
      await this.game.advance(1);
      sight = await this.look();
    }
    this.findings.fault(`There is no way out of ${(sight.window ?? sight.cover)?.path ?? 'the scene'}.`);
    return undefined;
  }

  private choose({ front, window }: Sight): Choice | undefined {
    const seen = new Map<string, number>();
    const offers = front.flatMap(node =>
      movesAt(node).map(move => {
        const name = `${move.name} ${node.path}`;
        seen.set(name, (seen.get(name) ?? 0) + 1);
        const key = `${name} ${seen.get(name)! % LIKE_NODES}`;
        const offer = { key, kind: this.outside.has(node) ? 'out' : move.kind, move, node } as const;
        return { ...offer, wait: this.memory.waitOf(offer), lot: this.random() };
      }),
    );
    for (const offer of offers.sort((a, b) => a.wait - b.wait || a.lot - b.lot)) {
      if (window && offer.kind !== 'often' && Stay.with(window).isSpent(offer.key)) continue;
      const spot = reachableSpot(offer.node);
      if (spot) return { ...offer, spot };
    }
    return undefined;
  }

  /** Does what no player could, to go on with the rest of the game. */
  private async breakOut(): Promise<Sight | undefined> {
    pageHook.closeAll();
    await this.game.advance(REST);
    const sight = await this.look();
    return this.outside.size || this.choose(sight) ? sight : undefined;
  }

  /** Reads all texts. One that stands badly gets time to move on: it may be flying in. */
  private async look(): Promise<Sight> {
    const sight = new Sight();
    const views = director.scene.getAllBelow(BaseView);
    for (const view of views) this.findings.reach(view);
    this.findings.fault(doubleFault(views));
    const texts = sight.front.flatMap(node => textOn(node) ?? []);
    if (sight.window) Stay.with(sight.window).see(texts.map(({ text }) => text));
    for (const text of texts) this.findings.fault(wordFault(text), text.node.path);
    const misplaced = texts.filter(text => !this.findings.knows(text.node.path) && placeFault(text, sight.window));
    if (!misplaced.length) return sight;
    const placeOf = (node: Node) => node.activeInHierarchy && JSON.stringify(node.worldBounds());
    const places = misplaced.map(({ node }) => placeOf(node));
    await this.game.advance(REST);
    for (const [i, text] of misplaced.entries())
      if (placeOf(text.node) === places[i]) this.findings.fault(placeFault(text, sight.window), text.node.path);
    return new Sight();
  }
}
