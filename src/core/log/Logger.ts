import { hasPlatform, platform } from '../../engine/platform/current';
import { DateUtil } from '../util/DateUtil';
import { format } from '../util/texts/StringHelper';
import type { DesktopShell } from './DesktopShell';
import { LogLevel } from './LogLevel';
import { stackText, toError } from './stackText';

export { LogLevel };

export type ErrorLogCallback = (message: string, stack: string) => void;

const STACK_LINES = 10;
const RING_SIZE = 500;
const FAILURE_STYLE = 'color:#ee7700;';

const LINES: Record<LogLevel, { name: string; style: string }> = {
  [LogLevel.Trace]: { name: 'TRACE', style: 'color:gray;' },
  [LogLevel.Debug]: { name: 'DEBUG', style: 'color:gray;' },
  [LogLevel.Info]: { name: 'INFO', style: 'color:#00ff00;' },
  [LogLevel.Warn]: { name: 'WARN', style: 'color:#ee7700' },
  [LogLevel.Error]: { name: 'ERROR', style: FAILURE_STYLE },
  [LogLevel.Fatal]: { name: 'FATAL', style: FAILURE_STYLE },
};

/** The one log: to the console, to a desktop shell and into a ring of recent lines for the developer console. */
export class Logger {
  /** Error lines carry a style for consoles that can colour them. */
  static showColor = true;
  /** Recent lines, oldest first. */
  static readonly logList: string[] = [];
  /** Set while the client runs inside the desktop shell. */
  static shell: DesktopShell | undefined;

  private static logLevel = LogLevel.Info;
  private static errorLogCallbackList: ErrorLogCallback[] = [];

  static get LogLevel(): LogLevel {
    return Logger.logLevel;
  }

  static set LogLevel(level: LogLevel) {
    Logger.logLevel = level;
  }

  static trace(template: string, ...values: unknown[]): void {
    Logger.line(LogLevel.Trace, template, values);
  }

  static debug(template: string, ...values: unknown[]): void {
    Logger.line(LogLevel.Debug, template, values);
  }

  static info(template: string, ...values: unknown[]): void {
    Logger.line(LogLevel.Info, template, values);
  }

  static warn(template: string, ...values: unknown[]): void {
    Logger.line(LogLevel.Warn, template, values);
  }

  /** An info line that begins with the tag. */
  static tag(tag: string, template: string, ...values: unknown[]): void {
    Logger.line(LogLevel.Info, `${tag}#${template}`, values);
  }

  /** With an error object first, its stack is written and the error callbacks run; with a template first, neither. */
  static error(template: string, ...values: unknown[]): void;
  static error(error: Error, template: string, ...values: unknown[]): void;
  static error(first: Error | string, ...rest: unknown[]): void {
    Logger.failure(LogLevel.Error, first, rest);
  }

  /** As `error`, for what the client can't go on after. */
  static fatal(template: string, ...values: unknown[]): void;
  static fatal(error: Error, template: string, ...values: unknown[]): void;
  static fatal(first: Error | string, ...rest: unknown[]): void {
    Logger.failure(LogLevel.Fatal, first, rest);
  }

  /** Writes what nobody caught, whatever the level, and tells the error callbacks. */
  static uncaught(kind: string, line: number, message: string, stack: string): void {
    const text = format('{}#{}#{}', kind, line, message);
    Logger.writeFailure(LogLevel.Error, text, stack);
    Logger.callBack(text, stack);
  }

  static addErrorLogCallback(callback: ErrorLogCallback): void {
    Logger.errorLogCallbackList.push(callback);
  }

  static removeErrorLogCallback(callback: ErrorLogCallback): void {
    const at = Logger.errorLogCallbackList.indexOf(callback);
    if (at >= 0) Logger.errorLogCallbackList.splice(at, 1);
  }

  /** The local time as "yyyy-MM-dd HH:mm:ss,fff". */
  static getDateString(): string {
    return DateUtil.format(new Date(hasPlatform() ? platform().clock.now() : Date.now()), 'yyyy-MM-dd HH:mm:ss,fff');
  }

  static stack(maximum: number, error?: Error): string {
    return stackText(maximum, error);
  }

  private static line(level: LogLevel, template: string, values: unknown[]): void {
    if (Logger.logLevel > level) return;
    const { name, style } = LINES[level];
    const date = Logger.getDateString();
    const message = format(template, ...values);
    if (Logger.logLevel <= LogLevel.Info) Logger.remember(date, message);
    Logger.shell?.send('e_log', false, style, date, name, message);
    console.log(`${date}#${name}#${message}`);
  }

  private static failure(level: LogLevel, first: Error | string, rest: unknown[]): void {
    if (Logger.logLevel > level) return;
    const error = typeof first === 'string' ? undefined : toError(first);
    const [template, ...values] = error ? rest : [first, ...rest];
    const message = format(template as string, ...values);
    const stack = stackText(STACK_LINES, error);
    Logger.remember(Logger.getDateString(), message);
    Logger.writeFailure(level, message, stack);
    if (error) Logger.callBack(message, stack);
  }

  private static writeFailure(level: LogLevel, message: string, stack: string): void {
    const date = Logger.getDateString();
    const { name } = LINES[level];
    const text = [date, name, message, stack].join('#');
    // The text goes in as a value: a "%" in it is no directive of the console's.
    if (Logger.showColor) console.error('%c%s', FAILURE_STYLE, text);
    else console.error(text);
    Logger.shell?.send('e_log', true, FAILURE_STYLE, date, name, message, stack);
  }

  private static remember(date: string, message: string): void {
    if (Logger.logList.length > RING_SIZE) Logger.logList.shift();
    Logger.logList.push(`${date} : ${message}`);
  }

  private static callBack(message: string, stack: string): void {
    for (const callback of [...Logger.errorLogCallbackList]) {
      try {
        callback(message, stack);
      } catch (error) {
        // Logging this would come back here.
        console.error(error);
      }
    }
  }
}
