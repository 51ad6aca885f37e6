interface WatchedWindow {
  /** Set before the page loads by whoever wants to work it from outside; gets `find` and `tap`. */
  __game?: object;
  __ready?: boolean;
}

/** Tells tests and screenshots that the first screen stands. The shipped game calls it too, and nobody hears it. */
export async function announceReady(): Promise<void> {
  const page = window as WatchedWindow;
  if (page.__game) Object.assign(page.__game, await import('./testHook'));
  page.__ready = true;
}
