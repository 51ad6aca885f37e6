import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';
import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';
import { getText } from '../../core/text/LanguageMgr';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { CityPlayerAnim } from '../../names/town';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import type { AnswerTo, ValuesFor } from '../../net/Replies';
import type { CityView } from '../../town/city/CityView';
import type { CityPlayer } from '../../town/figure/CityPlayer';

/** A place in the street. */
export type Spot = readonly [x: number, y: number];

/** What happens in a scene, from top to bottom. */
export type Script = (scene: Scene) => unknown;

export const point = ([x, y]: Spot): PointData => ({ x, y });

/**
 * Plays a script in the town. Whatever the script waits for, it goes on only while the town is there; however it ends,
 * the player gets his controls back.
 */
export class Scene {
  private awaitedContact?: { word: string; onContact: () => void };

  constructor(readonly town: CityView) {}

  get user(): CityPlayer {
    return this.town.user;
  }

  /** `onEnd` runs after a failure, too: a guide waits for it. */
  async play(script: Script, onEnd: () => void): Promise<void> {
    try {
      await script(this);
    } catch (error) {
      Logger.error(toError(error), '[引导] a scene of the town has failed');
    }
    if (this.town.isDestroyed) return;
    core.message.offOwner(this);
    this.release();
    onEnd();
  }

  /** Until `start` has called back. */
  wait<T = void>(start: (done: (value: T) => void) => unknown): Promise<T> {
    return new Promise(resolve => void start(this.town.whileThere(resolve)));
  }

  delay(seconds: number): Promise<void> {
    return this.wait(done => this.town.delay(done, seconds));
  }

  event(name: EventName): Promise<void> {
    return this.wait(done => core.message.once(name, () => done(), this));
  }

  /** Until the user walks into something that has this word in its name. */
  contact(word: string): Promise<void> {
    return this.wait(onContact => {
      this.awaitedContact = { word, onContact };
    });
  }

  handleTrigger(name: string): void {
    if (this.awaitedContact && name.includes(this.awaitedContact.word)) this.awaitedContact.onContact();
  }

  /** Nothing, when it is refused; the player is told why. He is held until the answer comes, so it must not get lost. */
  ask<A extends ActionRecord, const V extends ValuesFor<A['args']>>(action: A, ...values: V) {
    return this.wait<AnswerTo<A, V> | undefined>(done =>
      Network.Instance.safeAsk<A, V>(
        action,
        ({ data }) => done(data),
        () => done(undefined),
        ...values,
      ),
    );
  }

  // --- The player's controls ---

  hold(): void {
    this.town.showFullScreenMask2();
    this.town.joystick.stop();
  }

  release(): void {
    this.town.closeFullScreenMask();
    if (!this.town.cityCamera.isHide()) this.town.joystick.resume();
  }

  /** The screen stays covered after it. */
  tap(): Promise<void> {
    return this.wait(done => this.town.showFullScreenMask2(done));
  }

  // --- Figures ---

  /** One who is in the town stays where he is. */
  npc(skin: string): Promise<CityPlayer> {
    return this.wait(done => this.town.addNpc({ skin }, done));
  }

  /** One of the cast, in his usual place; with `isDouble` a second one of him. */
  cast(skin: string, isDouble = false): Promise<CityPlayer> {
    return this.wait(done => this.town.cityNpc.addGuideNpc(skin, done, isDouble));
  }

  put(figure: CityPlayer, at: Spot, facing: 'left' | 'right' = 'right'): CityPlayer {
    figure.setPos(point(at));
    figure.face(facing === 'right');
    return figure;
  }

  pose(figure: CityPlayer, anim: string = CityPlayerAnim.idle): void {
    figure.setIdleAnim(anim);
    figure.idle();
  }

  /** Until a tap. He keeps a pose only as long as he speaks. */
  async say(figure: CityPlayer, textKey: string, pose?: string): Promise<void> {
    if (pose) this.pose(figure, pose);
    figure.talk(getText(textKey));
    await this.tap();
    figure.endTalk();
    if (pose) this.pose(figure);
  }

  /** He stands when he is there. */
  async walk(figure: CityPlayer, to: Spot, seconds: number, anim?: string): Promise<void> {
    await this.wait(done => figure.autoMove(point(to), seconds, anim, done));
    figure.idle();
  }

  remove(...figures: CityPlayer[]): void {
    for (const { id } of figures) this.town.removeNpc(id);
  }

  // --- Camera and things ---

  /** The camera stays there until `panBack`. */
  pan(x: number, seconds = 1): Promise<void> {
    return this.wait(done => this.town.cityCamera.focus({ x, y: 0 }, false, done, seconds));
  }

  panBack(): Promise<void> {
    return this.wait(done => this.town.cityCamera.backUser(done));
  }

  load(path: string, module: string = GameModule.Main): Promise<Prefab> {
    return this.wait(done => this.town.loadPrefab(path, module, done));
  }

  /** One that an earlier scene has left stays where it is. */
  prop(path: string, at: Spot): Promise<Node> {
    return this.wait(done => this.town.cityOther.add2(path, path.split('/').at(-1)!, { pos: point(at) }, done));
  }

  move(node: Node, to: Spot, seconds: number): Promise<void> {
    return this.wait(done => this.town.addTween(tween(node).to(seconds, point(to)).call(done).start()));
  }

  sound(path: string): void {
    core.audioMgr.playEffect(path, GameModule.Music);
  }
}
