export { MarketDetail } from './MarketDetail';
export { MarketSale } from './MarketSale';
export { MarketSign } from './MarketSign';
export { MarketSignSuccTip } from './MarketSignSuccTip';
export { MarketSpMember } from './MarketSpMember';
export { MarketTip } from './MarketTip';
export { MarketView } from './MarketView';
