import { Stage } from '../../../src/names/competitions/tournament';
import { FuncId } from '../../../src/names/FuncId';
import { ServerType } from '../../../src/names/ServerType';
import { register } from '../../net/registry';
import { SERVER_NAME, serverInfo } from '../../net/serverKinds';
import { demandOpen } from '../../world/functions';
import { playerOf } from '../../world/player';
import { showRewards } from '../../world/rewards';
import { championOf, noteLook } from '../../world/tournament';
import type { World } from '../../world/World';
import { calendar, seasonOf, worldStep } from './calendar';
import { cupOf } from './cup';
import './notices';
import { hasSignedUp, SIGN_UP_GIFT } from './selection';
import { countryOf } from './signUps';
import { managerOf } from './teams';

const datesOf = (world: World) => calendar.dates(world, seasonOf(world), 'selection', 'knockout');

register('worldCup@getBannerInfo', ({ world }) => {
  const { season, cd } = calendar.phase(world);
  return { season, cd, step: worldStep(world), ...datesOf(world) };
});

register('worldCup@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.WorldCup);
  noteLook(account, FuncId.WorldCup);
  return {
    matchId: seasonOf(world),
    step: worldStep(world),
    ...datesOf(world),
    matchServerInfo: serverInfo(ServerType.WorldCup),
    currMatchType: calendar.phase(world).step === 'groups' ? Stage.groups : Stage.knockout,
    signRewardInfo: {
      rewardFlag: Number(!hasSignedUp(account)),
      reward: showRewards(account, SIGN_UP_GIFT),
    },
    serverList: [{ serverName: SERVER_NAME }],
    guessPoint: playerOf(account).guessPoint,
  };
});

register('worldCup@getHistoryChampionInfo', ({ world }) => {
  const champion = championOf(cupOf(world, calendar.lastPlayed(world)).knockout);
  if (!champion) return { list: [] };
  const { name, code } = countryOf(champion.countryId);
  return { list: [{ playerInfo: managerOf(world, champion), countryName: name, countryPic: code }] };
});
