import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { type Account, accountData } from './Account';
import type { World } from './World';

const HASH_BYTES = 32;

/** Salt and hash of a password, as one text. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, HASH_BYTES).toString('hex')}`;
}

export function isPassword(password: string, kept: string): boolean {
  const [salt, hash] = kept.split(':');
  if (!hash) return false;
  return timingSafeEqual(scryptSync(password, salt, HASH_BYTES), Buffer.from(hash, 'hex'));
}

const hashSession = (secret: string) => createHash('sha256').update(secret).digest('hex');

/**
 * Opens a session for a login and ends the one before, so that the later of two logins wins. Its hash is saved: an open
 * page goes on after a restart of the server.
 */
export function openSession(account: Account): string {
  const secret = randomBytes(24).toString('base64url');
  accountData(account).session = hashSession(secret);
  account.told = undefined;
  return `${account.playerId}.${secret}`;
}

export function accountOfSession(world: World, session: string): Account | undefined {
  const [playerId, secret = ''] = session.split('.');
  const account = world.account(playerId);
  return account && accountData(account).session === hashSession(secret) ? account : undefined;
}
