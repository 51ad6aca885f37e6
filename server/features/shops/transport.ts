import { itemReward } from '../../../content/catalogue/rewards';
import { type Vehicle, vehicles } from '../../../content/catalogue/vehicles';
import { TransportState } from '../../../src/names/shop';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { pay, playerOf } from '../../world/player';
import { standingOf } from '../../world/progress/standing';
import { showReward } from '../../world/rewards';
import { transportOf } from '../../world/things/transport';
import { defineTip } from '../../world/tips';

function stateOf(account: Account, { id, buyMatchLv }: Vehicle): TransportState {
  const { lv } = transportOf(account);
  if (id <= lv) return id === lv ? TransportState.current : TransportState.bought;
  return standingOf(account).leagueLv >= buyMatchLv ? TransportState.onSale : TransportState.locked;
}

register('transport@getTransportList', ({ account }) => ({
  transportLv: transportOf(account).lv,
  matchLv: standingOf(account).leagueLv,
  transportList: vehicles.map(vehicle => {
    const { icon, price, ...shown } = vehicle;
    const cost = [showReward(account, itemReward('icon_money', price))];
    return { ...shown, lv: vehicle.id, state: stateOf(account, vehicle), cost };
  }),
}));

register('transport@upTransport', ({ account, args }) => {
  const vehicle = vehicles[args.int('id') - 1] ?? refuse('该商品已下架');
  const state = stateOf(account, vehicle);
  demand(state !== TransportState.locked, '联赛等级不足');
  demand(state === TransportState.onSale, '已经拥有该交通工具');
  pay(account, { gold: vehicle.price });
  transportOf(account).lv = vehicle.id;
  return {};
});

defineTip('Transport', account => ({
  hasTips: vehicles.some(one => stateOf(account, one) === TransportState.onSale && one.price <= playerOf(account).gold),
}));
