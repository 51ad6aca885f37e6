/** How a reply tells what came of its request. */
export const ReplyState = {
  refused: 0,
  done: 1,
  /** Sends the client back to its login screen. */
  loggedOut: 4,
} as const;

/** Thrown by a handler that says no. The player reads the message, and nothing the handler did remains. */
export class Refusal extends Error {
  override readonly name = 'Refusal';

  constructor(
    message: string,
    readonly state: number = ReplyState.refused,
  ) {
    super(message);
  }
}

/** Ends a request with a message for the player. */
export function refuse(message: string): never {
  throw new Refusal(message);
}

/** Refuses unless the condition holds. */
export function demand(condition: unknown, message: string): asserts condition {
  if (!condition) refuse(message);
}
