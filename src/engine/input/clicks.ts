import { guarded } from '../errors';
import type { Node } from '../scene/Node';
import type { TouchEvent } from './TouchEvent';
import { touches } from './TouchHub';
import { isUnder } from './touchTargets';

export type ClickHandler = (touch: TouchEvent) => void;

/** What a button component adds to the clicks of its node. */
export interface ClickButton {
  /** A switched off button takes no touch at all: what lies beneath gets it. */
  readonly enabled: boolean;
  /** One that may not be pressed swallows the touch. */
  readonly interactable: boolean;
  showPressed(pressed: boolean): void;
  /** Runs before the handlers of a click. */
  clicked?(): void;
}

interface Observer {
  fn: ClickHandler;
  once: boolean;
}

/** The clicks of one node: one handler, which may be replaced, and any number of observers, which stay. */
class ClickTarget {
  private handler: ClickHandler | null = null;
  private readonly observers = new Set<Observer>();
  private button: ClickButton | null = null;
  private listening = false;
  private pressed = false;

  constructor(private readonly node: Node) {}

  get isListening(): boolean {
    return this.listening;
  }

  setHandler(handler: ClickHandler | null): void {
    this.handler = handler;
    this.update();
  }

  setButton(button: ClickButton | null): void {
    this.button = button;
    this.update();
  }

  observe(fn: ClickHandler, once: boolean): () => void {
    const observer = { fn, once };
    this.observers.add(observer);
    this.update();
    return () => {
      this.observers.delete(observer);
      this.update();
    };
  }

  /** Listens to the node's touches only while there is a reason to. */
  update(): void {
    const wanted = this.button ? this.button.enabled : !!this.handler || this.observers.size > 0;
    if (wanted === this.listening) return;
    this.listening = wanted;
    if (!wanted) {
      this.node.offOwner(this);
      this.letGo();
      return;
    }
    this.node.on('touchStart', this.onStart, this);
    this.node.on('touchMove', this.onMove, this);
    this.node.on('touchEnd', this.onEnd, this);
    this.node.on('touchCancel', this.letGo, this);
  }

  private onStart(touch: TouchEvent): void {
    if (touch.clickTaken) return;
    touch.clickTaken = true;
    if (this.button && !this.button.interactable) return;
    this.pressed = true;
    this.button?.showPressed(true);
  }

  private onMove(touch: TouchEvent): void {
    if (this.pressed) this.button?.showPressed(isUnder(this.node, touch.point));
  }

  private onEnd(touch: TouchEvent): void {
    const wasPressed = this.pressed;
    this.letGo();
    if (!wasPressed || touches.owner || !isUnder(this.node, touch.point)) return;
    if (this.button && !this.button.interactable) return;
    // The tap is used up: parents that wait for the end of a touch hear a cancel.
    touch.stopped = true;
    this.click(touch);
  }

  private letGo(): void {
    if (!this.pressed) return;
    this.pressed = false;
    this.button?.showPressed(false);
  }

  /** Observers run also when the handler has ended the node or put another handler in its place. */
  private click(touch: TouchEvent): void {
    const observers = [...this.observers];
    const handler = this.handler;
    this.button?.clicked?.();
    if (handler) guarded(`click on ${this.node.name}`, () => handler(touch));
    for (const observer of observers) {
      if (!this.observers.has(observer)) continue;
      if (observer.once) this.observers.delete(observer);
      guarded(`click on ${this.node.name}`, () => observer.fn(touch));
    }
    this.update();
  }
}

const targets = new WeakMap<Node, ClickTarget>();

function clickTarget(node: Node): ClickTarget {
  let target = targets.get(node);
  if (!target) {
    target = new ClickTarget(node);
    targets.set(node, target);
  }
  return target;
}

/** Calls `handler` when the node is clicked, in place of the handler that was there. Any node will do. */
export function onClick(node: Node, handler: ClickHandler): void {
  clickTarget(node).setHandler(handler);
}

/** Takes the node's handler away. Observers stay. */
export function offClick(node: Node): void {
  targets.get(node)?.setHandler(null);
}

/** Calls `fn` after the node's own handler, whichever that is by then. Gives back the way to stop. */
export function observeClick(node: Node, fn: ClickHandler, options: { once?: boolean } = {}): () => void {
  return clickTarget(node).observe(fn, !!options.once);
}

/** For button components: joins the clicks of their node, leaves them (null). */
export function joinClicks(node: Node, button: ClickButton | null): void {
  clickTarget(node).setButton(button);
}

/** Whether the node itself reacts to clicks. */
export function takesClicks(node: Node): boolean {
  return !!targets.get(node)?.isListening;
}
