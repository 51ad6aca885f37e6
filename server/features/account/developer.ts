/*
 * Defines commands that let a developer move the clock or hand out items, experience and
 * currencies. They are registered by name at import; gm@gmcommand then passes name, account and
 * trimmed parameter to runCommand, and the command chosen reads its parameter itself.
 */
import { itemByPic } from '../../../content/catalogue/items';
import { itemReward } from '../../../content/catalogue/rewards';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { defineCommand, readAmount, runCommand } from '../../world/commands';
import { type Currency, currencies, earn, gainExperiencePastCaps } from '../../world/player';
import { give } from '../../world/rewards';

const UNITS: Record<string, number> = { s: 1000, m: 60_000, h: 3_600_000, d: 86_400_000 };

/** Reads "90m", "12h" or "3d". */
function readTime(text: string): number {
  // Text that doesn't match leaves unit undefined and is refused. "90m" gives 90 × 60,000 =
  // 5,400,000 milliseconds.
  const [, count, unit] = /^(\d{1,4})([smhd])$/.exec(text) ?? [];
  return unit ? Number(count) * UNITS[unit] : refuse('时间格式：30s、90m、12h 或 3d');
}

// Takes the whole world into the future, once this request is answered.
defineCommand('clock', (_account, world, param) => {
  // Read before the move is put off, so that a bad time is refused within the request.
  const time = readTime(param);
  world.whenKept(() => world.moveClock(time));
});

// "box_gold 5": things for the bag, by the names of their pictures.
defineCommand('item', (account, _world, param) => {
  // A missing count means one piece.
  const [pic = '', count = '1'] = param.split(/\s+/);
  demand(itemByPic(pic), `没有物品“${pic}”`);
  return give(account, [itemReward(pic, readAmount(count))]);
});

defineCommand('exp', (account, _world, param) => gainExperiencePastCaps(account, readAmount(param)));

// The command's name is the currency's key.
for (const currency of Object.keys(currencies) as Currency[])
  defineCommand(currency, (account, _world, param) => earn(account, currency, readAmount(param)));

register('gm@gmcommand', ({ account, world, args }) => {
  return runCommand(args.text('cmd'), account, world, args.text('param').trim());
});
