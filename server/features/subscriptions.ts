/*
 * Keeps which kinds of messages an account has agreed to, and lets a client list, add and cancel
 * them. The list always shows every kind, with a flag of 1 or 0.
 */
import { register } from '../net/registry';
import { defineSlice } from '../world/Owner';

const KINDS = [1, 2, 3, 4, 5, 6, 7];

/** Kinds of the host's messages that the player has agreed to. */
const subscriptions = defineSlice('subscriptions', () => ({ kinds: [] as number[] }));

register('scribe@getInfo', ({ account }) => ({
  subscribeList: KINDS.map(subType => ({
    subType,
    subFlag: subscriptions(account).kinds.includes(subType) ? 1 : 0,
    templateId: `local-${subType}`,
  })),
}));

register('scribe@subscribe', ({ account, args }) => {
  // The kinds run from 1 without a gap, so their count is also the highest one.
  const kind = args.int('subTypes', { min: 1, max: KINDS.length });
  const { kinds } = subscriptions(account);
  // Agreeing twice leaves one entry.
  if (!kinds.includes(kind)) kinds.push(kind);
  return { reward: [] };
});

register('scribe@cancel', ({ account, args }) => {
  const kind = args.int('subTypes', { min: 1, max: KINDS.length });
  const data = subscriptions(account);
  data.kinds = data.kinds.filter(other => other !== kind);
  return {};
});
