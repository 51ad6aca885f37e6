/** Hosts may answer twice, or fail after they have succeeded: only their first word counts. */
export function answerOnce<T>(answer?: (result: T) => void): (result: T) => void {
  let waiting = answer;
  return result => {
    const callback = waiting;
    waiting = undefined;
    callback?.(result);
  };
}
