import { countOf } from '../../common/bars/dots';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { CPFHLX } from './CPFHLX';
import { CPJBCQ } from './CPJBCQ';
import type { CollectibleRecord } from './records';

const PAGES = { 1: 'prefab_fhlx', 2: 'prefab_jbcx' };
const SINGLE = 1;

/** The player's collectibles, a page for each. */
export class CangPin extends WindowDialog {
  declare args: [tab?: number | null, hidesTabs?: number | boolean];
  private current?: CollectibleRecord;
  /** Null while a page is on its way. */
  private readonly pages = new Map<CollectibleRecord, Node | null>();

  protected onOpen(): void {
    Network.Instance.send(
      Actions.Collection,
      this.whileOpen(({ data }) => this.showList(data.list ?? [])),
    );
  }

  protected showList(list: CollectibleRecord[]): void {
    const [wanted, hidesTabs] = this.args;
    const tags = this.getNode('window/tags')!;
    tags.active = Number(hidesTabs) !== 1 && list.length > 1;
    const choose = (record: CollectibleRecord) => {
      const tag = tags.children[list.indexOf(record)];
      CommonUtil.showClickState(tags, tag);
      setShown(tag?.find('redTip'), false);
      this.showPage(record);
    };
    for (const [k, record] of list.slice(0, tags.children.length).entries()) {
      const tag = tags.children[k];
      this.setLabel(tag.find('txt'), record.name);
      this.setShown(tag.find('redTip'), record.tab !== SINGLE && countOf('collection.tab') > SINGLE);
      this.onClickNode(tag, () => choose(record));
    }
    if (list.length > 0) choose(list.find(({ tab }) => tab === wanted) ?? list[0]);
  }

  private showPage(record: CollectibleRecord): void {
    this.current = record;
    this.setLabel('window/label_title', record.name);
    for (const [other, page] of this.pages) setShown(page, other === record);
    if (this.pages.has(record)) return;
    this.pages.set(record, null);
    this.loadPrefab(PAGES[record.tab], GameModule.CangPin, prefab => {
      const page = this.getNode('window')!.addChild(prefab.instantiate());
      this.pages.set(record, page);
      page.siblingIndex = 0;
      page.active = record === this.current;
      if (record.tab === SINGLE) CPFHLX(page, record);
      else new CPJBCQ(this, page, record);
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'cangpin:prefab_cangPinDetail': CangPin['args'];
  }
}
registerComponent('CangPin', CangPin);
