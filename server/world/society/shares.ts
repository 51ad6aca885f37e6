import type { ShareType } from '../../../src/names/chat';
import { refuse } from '../../net/Refusal';
import type { Account } from '../Account';

/** Checks what a player wants to show in a chat channel, and says it there. */
type Share = (account: Account, chatType: number, param: string) => void;

const shares = new Map<number, Share>();

export function defineShare(type: ShareType, share: Share): void {
  if (shares.has(type)) throw new Error(`Shares of type ${type} are defined twice.`);
  shares.set(type, share);
}

export const shareOf = (type: number): Share => shares.get(type) ?? refuse('该内容不能分享');
