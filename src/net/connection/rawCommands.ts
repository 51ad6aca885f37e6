const RawCallbackCommands = new Set(['test']);

/** Whether the command's replies and pushes are handed over as they came, not as parsed JSON. */
export function isRaw(command: string): boolean {
  return RawCallbackCommands.has(command);
}
