type ErrorHandler = (where: string, error: unknown) => void;

let handler: ErrorHandler = (where, error) => console.error(where, error);

/** Where the engine sends what a hook, listener or callback of the game throws. One failing part never stops a frame. */
export function reportError(where: string, error: unknown): void {
  handler(where, error);
}

export function onEngineError(fn: ErrorHandler): void {
  handler = fn;
}

/** Calls `fn` and reports what it throws. */
export function guarded(where: string, fn: () => void): void {
  try {
    fn();
  } catch (error) {
    reportError(where, error);
  }
}
