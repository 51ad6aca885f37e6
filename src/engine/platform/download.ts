import { platform } from './current';
import type { HttpResponse } from './Platform';

/** Milliseconds before each repetition: a phone's line is often away for a moment. */
const PAUSES = [500, 1000, 2000, 4000, 8000];
/** For what something else can stand in for: it is not waited for so long. */
export const FEW_PAUSES = [500, 1500];
/** Milliseconds. After so long nothing is asked for again, lest a silent server keep the player for minutes. */
const PATIENCE = 30_000;

/** Gets a file. One that a broken line has swallowed is asked for again; after the last attempt, the answer has the status 0. */
export async function download(
  url: string,
  timeout?: number,
  pauses: readonly number[] = PAUSES,
): Promise<HttpResponse> {
  const { clock, http } = platform();
  const end = clock.elapsed() + PATIENCE;
  let answer = await http.send({ method: 'GET', url, timeout });
  for (const pause of pauses) {
    if (answer.status !== 0 || clock.elapsed() > end) break;
    await new Promise<void>(done => clock.setTimeout(done, pause));
    answer = await http.send({ method: 'GET', url, timeout });
  }
  return answer;
}

/**
 * Runs code that is fetched when it is first needed. If that fails, it is asked for once more when the server answers
 * again. Older browsers never ask twice for a module: there it fails then, and only a new start brings it. To download a
 * chunk's files before its `import()` would help them too, but makes every start of the game slower.
 */
export async function fetchCode<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch {
    await download(`/?${platform().clock.now()}`);
    return load();
  }
}
