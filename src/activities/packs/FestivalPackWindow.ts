import { ActivityWindow } from '../frame/ActivityWindow';
import { PackList } from '../frame/PackList';
import type { PacksInfo } from './records';

/** A window that sells the packs of its activity. */
export abstract class PackWindow<Info extends PacksInfo> extends ActivityWindow<Info> {
  private packs!: PackList;

  protected onOpen(): void {
    this.packs = new PackList(this, 'window/tableview', pack => this.buy(pack));
  }

  protected draw({ packList }: Info): void {
    this.packs.show(packList);
  }
}
