const SOURCE_FOLDER = 'assets/';

/** An error's message and its first `maximum` stack lines; without an error, those of the running call. */
export function stackText(maximum: number, error?: Error): string {
  const frames = framesOf(error ?? new Error()).slice(0, maximum);
  return [error?.message ?? '', ...frames.map(shorten)].join('\n');
}

/** Some machines repeat the message at the head of the stack; only the calls are wanted. */
function framesOf(error: Error): string[] {
  return (error.stack ?? '').split('\n').filter(line => /^\s*at |@/.test(line));
}

function shorten(line: string): string {
  const at = line.lastIndexOf(SOURCE_FOLDER);
  return at < 0 ? line : `at ${line.slice(at + SOURCE_FOLDER.length, -1)}`;
}

/** What was thrown, as an error: a thrown text must not be taken for a log template. */
export function toError(thrown: unknown): Error {
  return thrown instanceof Error ? thrown : new Error(String(thrown));
}
