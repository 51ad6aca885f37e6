/*
 * Saves a player's look as ten comma-separated parts, each empty or made of word characters, and
 * refuses anything else.
 */
import { demand } from '../net/Refusal';
import { register } from '../net/registry';
import { playerOf } from '../world/player';

const PARTS = 10;

register('avatar@save', ({ account, args }) => {
  const parts = args.text('str', { max: 500 }).split(',');
  demand(parts.length === PARTS && parts.every(part => /^\w*$/.test(part)), '形象数据有误');
  playerOf(account).avatar = parts.join(',');
  return {};
});
