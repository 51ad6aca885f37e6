/** How much a line matters. A line below the configured level is dropped. */
export enum LogLevel {
  Trace = 0,
  Debug = 1,
  Info = 2,
  Warn = 3,
  Error = 4,
  Fatal = 5,
}

/** The level that a configuration names; anything unknown is `Info`. */
export function parseLogLevel(text: unknown): LogLevel {
  const levels: Record<string, LogLevel> = {
    trace: LogLevel.Trace,
    debug: LogLevel.Debug,
    info: LogLevel.Info,
    warn: LogLevel.Warn,
    error: LogLevel.Error,
  };
  return levels[String(text)] ?? LogLevel.Info;
}
