import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { type Account, accountData } from '../Account';
import type { World } from '../World';

const HASH_BYTES = 32;

/** Salt and hash of a password, and the cost that it was hashed with, as one text. */
export function hashPassword(password: string, cost: number): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, HASH_BYTES, { cost }).toString('hex')}:${cost}`;
}

export function isPassword(password: string, kept: string): boolean {
  const [salt, hash, cost] = kept.split(':');
  if (!hash) return false;
  return timingSafeEqual(scryptSync(password, salt, HASH_BYTES, { cost: Number(cost) }), Buffer.from(hash, 'hex'));
}

const hashSession = (secret: string) => createHash('sha256').update(secret).digest('hex');

/**
 * Opens a session for a login and ends the one before, so that the later of two logins wins. Its hash is saved: an open
 * page goes on after a restart of the server.
 */
export function openSession(account: Account): string {
  const secret = randomBytes(24).toString('base64url');
  Object.assign(accountData(account), { session: hashSession(secret), hasLoaded: false });
  account.told = undefined;
  return `${account.playerId}.${secret}`;
}

export function accountOfSession(world: World, session: string): Account | undefined {
  const [playerId, secret = ''] = session.split('.');
  const account = world.account(playerId);
  return account && accountData(account).session === hashSession(secret) ? account : undefined;
}

/** Why a session no longer binds a socket: while its account is there, only a later login ends it. */
export function endOfSession(world: World, session: string): string {
  const account = world.account(session.split('.')[0]);
  return account && accountData(account).session ? '你的账号已在别处登录' : '登录已失效，请重新登录';
}
