/*
 * Refuses a request, with a message for the player, while the function is closed for his account.
 */
import type { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { isFunctionOpen } from '../../world/functions';

export function demandOpen(account: Account, id: FuncId): void {
  demand(isFunctionOpen(account, id), '该功能尚未开放');
}
