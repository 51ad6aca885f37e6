import { FuncId } from '../../../src/names/FuncId';
import { ChatType } from '../../../src/names/society/chat';
import { register } from '../../net/registry';
import { demandOpen } from '../../world/functions';
import { Book } from '../../world/tournament';
import { calendar, NAME, seasonOf } from './calendar';
import { cupOf } from './cup';
import { countriesFor } from './teams';

export const book = new Book({
  name: NAME,
  rounds: world => calendar.rounds(world, seasonOf(world), 'knockout'),
  meetings: world => cupOf(world).knockout,
  describe: countriesFor,
  chat: ChatType.worldcup_jingcai,
  push: 'push@worldCup',
});

register('wcup@getGuessInfo', ({ account }) => book.info(account));

register('wcup@refreshGuessInfo', ({ account }) => book.poll(account));

register('wcup@getGuessRecord', ({ account }) => book.records(account));

register('wcup@getGuessFormation', ({ account, args }) => book.formation(account, args.text('id')));

register('wcup@joinGuess', ({ account }) => {
  book.join(account);
  return {};
});

register('wcup@leaveGuess', ({ account }) => {
  book.leave(account);
  return {};
});

register('worldCup@guess', ({ account, args }) => {
  demandOpen(account, FuncId.WorldCup);
  book.place(account, args.text('id'), args.int('winSide'), args.int('coinNum'));
  return {};
});

register('worldCup@getGuessReward', ({ account, args }) => {
  demandOpen(account, FuncId.WorldCup);
  return book.claim(account, args.text('id'));
});
