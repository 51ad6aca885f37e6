import { itemReward } from '../../../content/catalogue/rewards';
import { structureNames } from '../../../content/catalogue/structures';
import type { HangupRecord, StructureRecord } from '../../../src/model/records/StructureRecord';
import { BrazilStructure, IdleOutput, StructureState, StructureType } from '../../../src/names/town';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { playerOf } from '../../world/player';
import { showReward, showRewards } from '../../world/rewards';
import {
  nextStep,
  structureLevel,
  structureState,
  structureTypes,
  takeFinished,
  timeToGo,
  upgradeStructure,
} from '../../world/structures/levels';
import { plans } from '../../world/structures/plans';
import { emptyStore, groundSize, type StoreName, storeOf } from '../../world/structures/stores';
import { defineTip } from '../../world/tips';

const OUTPUTS: [IdleOutput, StoreName][] = [
  [IdleOutput.restaurant, 'meals'],
  [IdleOutput.barbecue, 'barbecue'],
  [IdleOutput.video, 'video'],
  [IdleOutput.qiuyi, 'qiuyi'],
];
const STORES = new Map([...OUTPUTS, [IdleOutput.cookingPot, 'pot' as const]]);
const FANS = { perLevel: 120, perStand: 2000 };
/** For what a main task builds anew at the highest level. */
const REBUILD_SECONDS = 3;

const waitingIn = (account: Account, store: StoreName) => showRewards(account, storeOf(account, store).waiting);

/** The second town's structures. What waits there stands in their income bars, and above the roof once there is room for no more. */
const ROOFS: [BrazilStructure, StoreName][] = [
  [BrazilStructure.barbecue, 'barbecue'],
  [BrazilStructure.video, 'video'],
  [BrazilStructure.qiuyi, 'qiuyi'],
];

const bubble = (account: Account, store: StoreName) => ({
  fanReward: waitingIn(account, store),
  fanFullState: Number(storeOf(account, store).isFull),
});

const extras: Partial<Record<number, (account: Account) => Partial<StructureRecord>>> = {
  [StructureType.ticket]: account => ({ homeReward: waitingIn(account, 'tickets') }),
  [StructureType.fanShop]: account => ({
    ...bubble(account, 'fans'),
    fanNum: playerOf(account).playerLv * FANS.perLevel + groundSize(account) * FANS.perStand,
  }),
  ...Object.fromEntries(
    ROOFS.map(([type, store]) => [
      type,
      (account: Account) => (storeOf(account, store).isFull ? bubble(account, store) : {}),
    ]),
  ),
};

function structureRecord(account: Account, type: number): StructureRecord {
  const level = structureLevel(account, type);
  const step = nextStep(account, type);
  return {
    type,
    level,
    state: structureState(account, type),
    cd: timeToGo(account, type),
    time: step?.seconds ?? REBUILD_SECONDS,
    cost: step ? [showReward(account, itemReward('icon_money', step.gold))] : [],
    pic: `building_${plans[type].key}_${level}`,
    ...extras[type]?.(account),
  };
}

function hangupRecords(account: Account): HangupRecord[] {
  return OUTPUTS.flatMap(([output, store]) => {
    const { isBuilt, period, once, waiting, isFull, begun } = storeOf(account, store);
    const reward = showRewards(account, once);
    const nextGetTime = isFull ? -1 : period - begun;
    // Clients multiply it by what one production yields now, which some of them may not have.
    const canReceiveNum = Math.round(waiting[0].num / once[0].num);
    return isBuilt ? [{ output, onceTime: period, canReceiveNum, reward, nextGetTime }] : [];
  });
}

// A client asks as soon as a construction of its own has ended.
register('structure@getInfo', ({ account, world }) => {
  for (const type of takeFinished(account)) {
    const { key, effect } = plans[type];
    const level = structureLevel(account, type);
    const structureEffect = { pic: key, name: `${structureNames[type]} Lv.${level}`, effectIntro: effect(level) };
    world.push(account, 'push@tips', { tips: { structureEffect } });
  }
  return { structureList: structureTypes.map(type => structureRecord(account, type)) };
});

register('structure@upgrade', ({ account, args }) => {
  const type = args.int('type');
  demand(structureTypes.includes(type), '没有这座建筑');
  upgradeStructure(account, type);
  return {};
});

register('structure@getHomeReward', ({ account }) => ({ reward: emptyStore(account, 'tickets') }));

register('structure@getFanReward', ({ account }) => ({ reward: emptyStore(account, 'fans') }));

register('player@getHandupInfo', ({ account }) => ({
  handupInfo: hangupRecords(account),
  cookingInfo: { reward: waitingIn(account, 'pot') },
}));

register('player@getHandupReward', ({ account, args }) => {
  const store = STORES.get(args.int('output', { min: IdleOutput.cookingPot }));
  demand(store, BAD_ARGUMENT);
  return { reward: emptyStore(account, store) };
});

// Whenever one of these two changes, the town asks for its structures again.
defineTip('structureUp', account => {
  const offered = structureTypes.filter(type => structureState(account, type) === StructureState.upgradable);
  return { offered, affordable: offered.filter(type => nextStep(account, type)!.gold <= playerOf(account).gold) };
});

defineTip('fansReward', (account, world) => {
  const { period, isBuilt } = storeOf(account, 'tickets');
  const round = isBuilt ? Math.floor(world.clock.now() / period) : 0;
  return { round, full: ROOFS.filter(([, store]) => storeOf(account, store).isFull).length };
});
