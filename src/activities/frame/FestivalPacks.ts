import type { PackStyle } from '../../common/shop/packRow';
import type { BaseView } from '../../core/view/BaseView';
import { payConst } from '../../model/const/display/payConst';
import { type FestivalPack, type PackRecord, PayType } from '../../model/records/money/PackRecord';
import { PackList } from './PackList';

const withPayType = (pack: FestivalPack): PackRecord =>
  pack.payInfo ? { ...pack, payType: PayType.money } : { ...pack, payType: PayType.diamonds, cost: 0 };

/** The packs of a festival in a table. */
export class FestivalPacks extends PackList {
  constructor(view: BaseView, tablePath: string, buy: (pack: PackRecord) => void, style?: PackStyle) {
    super(view, tablePath, buy, { limitText: payConst.getPayConst2, ...style });
  }

  override show(packs: readonly FestivalPack[]): void {
    super.show(packs.map(withPayType));
  }
}
