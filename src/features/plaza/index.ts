import '../../town/walk';

export { CoffeeInvite } from './coffee/panels/CoffeeInvite';
export { CoffeeMenu } from './coffee/panels/CoffeeMenu';
export { CoffeeRank } from './coffee/panels/CoffeeRank';
export { HuacheView } from './floats/HuacheView';
export { RankHuaChe } from './floats/RankHuaChe';
export { UnionHeadChange } from './hall/UnionHeadChange';
export { UnionShop } from './hall/UnionShop';
export { UnionView } from './hall/UnionView';
export { Scene } from './scene/Scene';
export { Union } from './street/Union';
