import { User } from './User';

/** Whether an id is that of the player himself. Servers send ids as texts or as numbers. */
export const isUser = (playerId?: string | number | null): boolean =>
  String(playerId) === String(User.Instance.playerId);
