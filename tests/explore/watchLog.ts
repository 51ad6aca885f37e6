import { format } from 'node:util';
import { Logger, LogLevel } from '../../src/core/log/Logger';

/** Warnings that tell of something missing. A sound that is missing is only silent. */
const MISSING = /No handler for|No rule draws|未设置的文本|未找到语言标识|neither a label|" fail\. (?!.*has no sound)/;
/** What comes of a "&" in a new name: it is not sent, and the box stays open. */
const INTENDED = /can not carry a value/;
const STAMP = /^[\d :,-]+#\w+#/;

/** Tells of each error of client and server, and keeps all else that they log quiet. Answers how to stop. */
export function watchLog(tell: (fault: string) => void): () => void {
  const { error, warn, log } = console;
  const onError = (...values: unknown[]) => {
    const fault = format(...values).replace(STAMP, '');
    if (!INTENDED.test(fault)) tell(fault);
  };
  const onWarning = (...values: unknown[]) => MISSING.test(format(...values)) && onError(...values);
  Object.assign(console, { error: onError, warn: onWarning, log: onWarning });
  process.on('unhandledRejection', tellRejection);
  Logger.LogLevel = LogLevel.Warn;
  return () => {
    Object.assign(console, { error, warn, log });
    process.off('unhandledRejection', tellRejection);
  };

  function tellRejection(reason: unknown): void {
    onError('Nobody caught', reason);
  }
}
