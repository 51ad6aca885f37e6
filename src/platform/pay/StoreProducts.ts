import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { guarded } from '../../engine/errors';
import type { StoreProduct } from '../../model/records/money/PayInfo';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';

/** The overseas edition takes its prices from the store. In the domestic one the lists stay empty. */
export class StoreProducts {
  productIds = '';
  /** As the server lists them, and as the store does. */
  productList: StoreProduct[] = [];
  productSkdList: StoreProduct[] = [];

  readonly requestProductIdList = (): void => {
    if (!SdkConfig.isBR) return;
    Network.Instance.send(Actions.PayGetProductIdList, ({ data }) => {
      if (!data) return;
      this.productIds = data.productIds;
      this.productList = data.productList ?? [];
      SdkManager.Instance.getSkuList(
        { productIds: data.productIds },
        result => guarded("the store's products", () => this.takeSkus(result as { skuList: string })),
        error => core.log.info('[pay] getSkuList failed: {}', JSON.stringify(error)),
      );
    });
  };

  readonly getSdkInfoByProductId = (productId: string): StoreProduct | undefined => {
    const found = [...this.productSkdList, ...this.productList].find(product => product.productId === productId);
    if (!found) core.log.error('[pay] no product {}', productId);
    return found;
  };

  private takeSkus({ skuList }: { skuList: string }): void {
    this.productSkdList = JSON.parse(skuList) ?? [];
  }
}
