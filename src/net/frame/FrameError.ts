/** Bytes that cannot be a frame. Nothing after them can be trusted, so the connection they came on ends. */
export class FrameError extends Error {
  override readonly name = 'FrameError';
}
