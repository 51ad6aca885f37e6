interface WatchedWindow {
  /** Set before the page loads by whoever wants to work it from outside; gets `find`, `tap` and what the page adds. */
  __game?: object;
  __ready?: boolean;
}

/** Tells tests and screenshots that the first screen stands. The shipped game calls it too, and nobody hears it. */
export async function announceReady(more: object = {}): Promise<void> {
  const page = window as WatchedWindow;
  if (page.__game) Object.assign(page.__game, await import('./testHook'), more);
  page.__ready = true;
}
