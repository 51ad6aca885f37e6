import { expect, it } from 'vitest';
import type { DirectPlayStatus } from '../../../src/core/services/HostPage';
import { slots } from '../../../src/core/slots';
import { TaskState } from '../../../src/model/records/TaskRecord';
import { User } from '../../../src/model/User';
import { lastServer } from '../../../src/platform/entry/lastServer';
import { pageHook } from '../../../src/start/pageHook';
import { Newcomer } from '../harness/followers/Newcomer';
import { playGame } from '../harness/playGame';
import { town } from '../harness/town';
import { StandInHost } from './StandInHost';

const game = playGame({ system: { kind: 'miniGame', os: 'android' }, flags: { miniGame: 'wechat' } });
const host = new StandInHost(answer => game.platform.clock.setTimeout(answer, 50));
const newcomer = new Newcomer(game, '晨光');
/** Where the player has a club already. */
const HOME = '1|4';
game.platform.storage.set('football_host-user_local', HOME);
const LONG = { timeout: 60_000 };

const status = (isInDirectGameAd: boolean, isInMask: boolean) => ({
  isInDirectGameAd,
  isInMask,
  isEndByAbnormal: false,
});
let tellStatus: (status: DirectPlayStatus) => void;
host.surroundPage();
slots.host = {
  directPlay: () => status(true, true),
  onDirectPlayChange: listener => {
    tellStatus = listener;
  },
};

it('is played inside an advert without any server, as far as its four jobs go', LONG, async () => {
  await game.waitFor(pageHook.isTownSeen);
  await game.leave(25);
  await newcomer.follow(() => User.Instance.getMainTaskId() === 1003);
  expect([User.Instance.playerExp, User.Instance.gold]).toEqual([20, 20_000]);
  await newcomer.follow(() => User.Instance.getMainTaskData2().state === TaskState.claimed);
  const end = game.clock.now() + 30_000;
  await newcomer.follow(() => game.clock.now() > end);
  expect([User.Instance.gold, town().joystick.pause]).toEqual([40_000, false]);
  expect(game.server.world.allAccounts()).toEqual([]);
});

it('begins the real game when the player leaves the advert', LONG, async () => {
  tellStatus(status(true, false));
  await game.advance(1);
  tellStatus(status(false, false));
  await game.waitFor(() => User.Instance.playerId);
  await game.advance(1);
  await game.waitFor(pageHook.isTownSeen);
  expect([User.Instance.getMainTaskId(), User.Instance.copyRight]).toEqual([1001, false]);
  await newcomer.follow(() => User.Instance.getMainTaskId() > 1005);
});

it('leads back to the club that he had before at the next start', () => {
  expect([User.Instance.serverId, lastServer()]).toEqual(['1', HOME]);
});
