import { playerById } from '../../../content/catalogue/players';
import type { ShareData, SharedPrize } from '../../../src/model/records/society/ChatShares';
import { ChatType, ShareType } from '../../../src/names/society/chat';
import type { Replies } from '../../../src/net/Replies';
import { demand, refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { defineSlice } from '../Owner';
import { personOf } from '../people';
import { counted } from '../progress/counters';
import { sayToAll } from './publicChat';

/** One kind of thing that players show in the world channel. `param` comes from the client as it is. */
interface ShareKind<Data> {
  /** What the message carries. Refuses what is not the player's to share. */
  build(account: Account, param: string): Data;
  /** A reader has pressed the message's button. */
  look?(account: Account, param: string): Replies['share@look'];
}

const kinds = new Map<ShareType, ShareKind<unknown>>();

export function defineShare<Type extends ShareType>(type: Type, kind: ShareKind<ShareData[Type]>): void {
  if (kinds.has(type)) throw new Error(`Shares of type ${type} are defined twice.`);
  kinds.set(type, kind);
}

const NO_SUCH_SHARE = '该分享已失效';

export function share(account: Account, shareType: ShareType, param: string): void {
  const shareData = (kinds.get(shareType) ?? refuse(NO_SUCH_SHARE)).build(account, param);
  sayToAll(account.world, personOf(account), ChatType.local, '', { shareType, shareData });
}

export const lookAtShare = (account: Account, type: ShareType, param: string): Replies['share@look'] =>
  kinds.get(type)?.look?.(account, param) ?? refuse(NO_SUCH_SHARE);

/** The latest offer; it can be taken once. */
const offer = defineSlice('drawShare', () => ({ id: 0, type: ShareType.card, prizes: [] as SharedPrize[] }));

const LEAST_PRIZES = 2;
const MOST_PRIZES = 3;

/** A rare prize of a draw: a player, with `memberId`, or a piece of equipment. */
interface RarePrize {
  name: string;
  pic: string;
  memberId?: unknown;
}

/** Call it with the rare prizes of one draw. Several at once are worth telling, and the player is asked whether he wants to. */
export function offerDrawShare(account: Account, rare: readonly RarePrize[]): void {
  if (rare.length < LEAST_PRIZES) return;
  const prizes = rare.slice(0, MOST_PRIZES);
  const players = prizes.map(({ memberId }) => playerById(Number(memberId))).filter(player => player !== undefined);
  const type = players.length > 0 ? ShareType.card : ShareType.equip;
  const times = counted(account, type === ShareType.card ? 'playerDrawn' : 'equipmentDrawn');
  const { id } = Object.assign(offer(account), {
    id: offer(account).id + 1,
    type,
    prizes: prizes.map(({ name }) => ({ name, times })),
  });
  const cards = players.map(({ pic, name, type: memberType }) => ({ pic, name, memberType }));
  const equips = prizes.map(({ pic }) => ({ pic }));
  const offered = type === ShareType.card ? { memberCall: { id, cards } } : { equipCall: { id, equips } };
  account.world.push(account, 'push@laurensShare', offered);
}

function takeOffer(account: Account, type: ShareType, id: string): SharedPrize[] {
  const latest = offer(account);
  demand(latest.type === type && `${latest.id}` === id && latest.prizes.length > 0, NO_SUCH_SHARE);
  return latest.prizes.splice(0);
}

defineShare(ShareType.card, { build: (account, id) => ({ cards: takeOffer(account, ShareType.card, id) }) });
defineShare(ShareType.equip, { build: (account, id) => ({ equips: takeOffer(account, ShareType.equip, id) }) });
