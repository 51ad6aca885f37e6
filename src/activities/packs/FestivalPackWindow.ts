import { ActivityWindow } from '../frame/ActivityWindow';
import { FestivalPacks } from '../frame/FestivalPacks';
import type { PacksInfo } from './records';

/** A window that sells the packs of a festival. */
export abstract class FestivalPackWindow<Info extends PacksInfo> extends ActivityWindow<Info> {
  /** A grand prize that comes with a payment shows after the rest. */
  protected readonly withPrize: boolean = false;
  private packs!: FestivalPacks;

  protected onOpen(): void {
    const selling = { needsRewards: false, withPrize: this.withPrize };
    this.packs = new FestivalPacks(this, 'window/tableview', pack => this.buy(pack, selling), { hidesCount: 'all' });
  }

  protected draw({ packList }: Info): void {
    this.packs.show(packList);
  }
}
