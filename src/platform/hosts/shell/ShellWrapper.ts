import { core } from '../../../core/core';
import { guarded } from '../../../engine/errors';
import type { Fields } from '../reports';

/** Hears the shell's text as it came, and the name that it came under. */
export type ShellResult = (text: string, name: string) => void;

/** For each callback of an operation, the names of the results that it gets. */
export type Receivers = readonly (readonly string[])[];

/** A text that is no JSON record has no fields. */
export function readFields(text: string): Fields {
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {};
  }
}

/**
 * The publisher's SDK inside a native shell. A request carries no id: each result goes to the callback that was last left for its
 * name, and nothing runs out of time.
 */
export abstract class ShellWrapper {
  /** What this shell offers. Rows that are called `set…` only leave a listener. */
  protected abstract readonly operations: Record<string, Receivers>;
  private readonly slots = new Map<string, ShellResult | undefined>();

  /** Begins to hear the shell. */
  abstract set(): void;

  protected abstract send(operation: string, params: Fields | null): void;

  /** Answers false, and does nothing, where the shell lacks the operation. */
  call(operation: string, params: Fields | null = null, ...callbacks: (ShellResult | undefined)[]): boolean {
    const receivers = this.operations[operation];
    core.log.info('bxsdk:{}{}', receivers ? '研发调用' : 'Method not implemented. ', operation);
    if (!receivers) return false;
    receivers.forEach((names, at) => {
      for (const name of names) this.slots.set(name, callbacks[at]);
    });
    if (!/^set\w+(Listener|Callback|Change|Fail)$/.test(operation)) this.send(operation, params);
    return true;
  }

  /** Texts may hold tokens: only names are logged. */
  protected receive(name: string, text: string): void {
    core.log.info('bxsdk:{}', name);
    guarded(`result ${name}`, () => this.slots.get(name)?.(text, name));
  }
}

/** Rows of operations that are never answered. */
export const oneWay = (...names: string[]): Record<string, Receivers> =>
  Object.fromEntries(names.map(name => [name, []]));
