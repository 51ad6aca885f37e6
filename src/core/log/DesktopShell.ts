/** The program around the page on a developer's desktop. It shows the log in a window of its own. */
export interface DesktopShell {
  /** "e_log" takes (isError, style, date, level, message, stack?), "e_log_raw" takes (date, ...output). */
  send(channel: 'e_log' | 'e_log_raw', ...values: unknown[]): void;
}
