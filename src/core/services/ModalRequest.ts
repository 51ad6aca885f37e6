/** A request that the waiting view watches. */
export interface ModalRequest {
  requestId: number;
  command: string;
  requestInfo?: unknown;
}
