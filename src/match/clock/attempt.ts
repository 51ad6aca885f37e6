import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';

/** Runs one part of the match. One that throws is logged, and does not take the others with it. */
export function attempt(part: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    Logger.error(toError(error), '[battle] {} failed', part);
  }
}
