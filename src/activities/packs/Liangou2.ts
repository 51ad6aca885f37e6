import { claim } from '../../common/claim/claim';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { buyPack } from '../../common/shop/buyPack';
import { registerComponent } from '../../engine/scene/registry';
import type { PackRecord } from '../../model/records/money/PackRecord';
import { AdType } from '../../names/hosts/AdType';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import { PackList } from '../frame/PackList';

/** Whose shop it is, and the two requests that it takes. */
interface Opener {
  tag: 'mrt';
  closeFunction?: (() => void) | null;
  getInfoAction: ActionRecord;
  /** Takes the id of a pack and a count. */
  buyAction: ActionRecord;
}

const ADVERTS = { mrt: AdType.Mingrentang_shop };

/** A list of packs that belongs to no activity. */
export class Liangou2 extends WindowDialog {
  declare args: [opener: Opener];
  private shopInfo: PackRecord[] = [];
  private packs!: PackList;

  override onCreate(): void {
    this.fetch(
      () => super.onCreate(),
      () => this.close(),
    );
  }

  override handleClose(): void {
    this.args[0].closeFunction?.();
    super.handleClose();
  }

  protected onOpen(): void {
    this.packs = new PackList(this, 'window/tableview', pack => this.clickBuy(pack));
    this.packs.show(this.shopInfo);
  }

  private fetch(done: () => void, otherwise?: () => void): void {
    const take = ({ data }: { data: unknown }) => {
      this.shopInfo = (data as { shopInfo?: PackRecord[] | null }).shopInfo ?? [];
      done();
    };
    Network.Instance.ask(this.args[0].getInfoAction, this.whileOpen(take), otherwise, '');
  }

  private clickBuy(pack: PackRecord): void {
    const [{ tag, buyAction }] = this.args;
    buyPack(pack, {
      from: after => claim(buyAction, [pack.id, 1], after),
      adType: ADVERTS[tag],
      refetch: this.whileOpen(() => this.fetch(() => this.packs.show(this.shopInfo))),
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-liangou:prefab_liangou2': Liangou2['args'];
  }
}
registerComponent('Liangou2', Liangou2);
