import { register } from '../net/registry';
import { defineCommand, readAmount } from '../world/commands';
import { gainVipPoints, vipInfo } from '../world/money/vip';

register('vip@getVipInfo', ({ account }) => vipInfo(account));

defineCommand('vipPoint', (account, world, param) => gainVipPoints(account, world, readAmount(param)));
