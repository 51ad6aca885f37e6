/** Sends reports on their way. Nobody waits for an answer, and a failure is only logged. */
export interface ReportSender {
  get(url: string): void;
  /** The fields are encoded already. */
  post(url: string, fields: Record<string, string>): void;
}
