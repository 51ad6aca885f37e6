import type { Contracts } from '..';

/** Nodes of the shops, the market and the VIP dialog that tutorials point at. */
export const contracts: Contracts = {
  shop: {
    Shop: [
      'btn_back',
      'daily_head/sprite_talk',
      'shop_content/bg/btn_kf',
      'shop_content/bg/btn_transport',
      'shop_content/bg/transportList/view/content',
      'transport_head/head_bg/card',
    ],
    prefab_shop_vehicle: ['label_state'],
    prefab_shopCardDetail: ['btn_buy'],
  },
  market: {
    prefab_marketView: ['roleNode1'],
    prefab_marketSign: ['topContent', 'btn_sign'],
    prefab_marketSale: ['window/btn_close', 'window/sell', 'window/table_view/view/content'],
  },
  vip: { prefab_Vip: ['window/bot/taskList/view/content'], prefab_taskNode: ['btn_get'] },
};
