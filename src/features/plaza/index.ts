import '../../town/walk';

export { HuacheView } from './floats/HuacheView';
export { RankHuaChe } from './floats/RankHuaChe';
export { UnionHeadChange } from './hall/UnionHeadChange';
export { UnionShop } from './hall/UnionShop';
export { UnionView } from './hall/UnionView';
export { Union } from './street/Union';
