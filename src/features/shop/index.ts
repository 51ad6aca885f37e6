export { ShopCardDetail } from './ShopCardDetail';
export { ShopView } from './ShopView';
