import type { DesktopShell } from './DesktopShell';
import { Logger } from './Logger';

/** The page, as far as the log is concerned. */
export interface LogPage {
  addEventListener(kind: string, listener: (event: Event) => void): void;
  /** Put there by the desktop shell, where the client runs inside one. */
  desktopShell?: DesktopShell;
  __errorHandler?: (message: unknown, file: string, line: number, column: number, error?: Error) => void;
}

/** Brings what nobody caught into the log, and the log to the desktop shell, for the whole run. */
export function installLogHooks(page: LogPage): void {
  if (page.desktopShell) mirrorConsole(page.desktopShell);
  const report = (message: unknown, _file: string, line: number, _column: number, error?: Error) =>
    Logger.uncaught('uncatchError', line, String(message), error?.stack ?? '');
  page.__errorHandler = report;
  page.addEventListener('error', event => {
    const { message, filename, lineno, colno, error } = event as ErrorEvent;
    // Pictures that fail to load also come here; they are no errors of the program.
    if (message !== undefined) report(message, filename, lineno, colno, error);
  });
  page.addEventListener('unhandledrejection', event => {
    const { reason } = event as PromiseRejectionEvent;
    Logger.uncaught('unhandledrejection', 0, reason instanceof Error ? reason.message : String(reason), '');
  });
}

/** Sends every line of the log, and what anyone writes to the console directly, to the desktop shell as well. */
function mirrorConsole(shell: DesktopShell): void {
  Logger.shell = shell;
  const write = console.log;
  console.log = (...output: unknown[]) => {
    write(...output);
    shell.send('e_log_raw', Logger.getDateString(), ...output);
  };
}
