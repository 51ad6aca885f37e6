import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { GotoEntry } from '../../model/records/GotoEntry';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { DropTypes } from '../../names/DropTypes';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { openCoachDetail, openMemberDetail } from '../../widgets/cards/detailDialogs';
import { goToScreen } from '../goto/goToScreen';
import { WindowDialog } from '../screen/WindowDialog';
import { showGetWays } from './getWays';
import { type HeldItem, showItemHeading } from './itemHeading';

/** An item with all that its dialog tells. */
export interface DescribedItem extends HeldItem, GotoEntry {
  /** What it adds, joined by "&". */
  effect?: string | null;
  /** Of a collectible: its collection. */
  tab?: number;
}

const ATTRIBUTE_SLOTS = [1, 2, 3];
/** The collection that has no dialog for its pieces. */
const FIRST_COLLECTION = 1;
/** What lies above and below the attributes, and makes room for them. */
const UPPER_PARTS = ['sprite_title', 'label_title', 'btn_close', 'item', 'sprite_intro', 'rich_intro'];
const LOWER_PARTS = ['waysTitle', 'taskGroup'];

/** Opens what there is to see of an item beyond this dialog, if anything. */
function detailOf(item: DescribedItem): (() => void) | undefined {
  if (item.dropType === DropTypes.coach) return () => openCoachDetail(item);
  if (item.dropType === DropTypes.Member) return () => openMemberDetail(item);
  if (item.dropType !== DropTypes.collection || item.tab === FIRST_COLLECTION) return undefined;
  return () => void gcore.uiMgr.openUI('prefab_cangPinDetail', GameModule.CangPin, null, item.tab, true);
}

/** Tells what an item is, and where it can be had. */
export class ItemDetail extends WindowDialog {
  declare args: [item: DescribedItem, returnRecord?: SquadPlace];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const [item, returnRecord] = this.args;
    showItemHeading(this, item);
    if (item.effect) this.showAttributes(item.effect.split('&'));
    this.showButtons(item);
    showGetWays(this, 'window/taskGroup', item, this.whileOpen(this.handleClose), returnRecord);
    triggerGuide(Events.Event_Guide_Trigger_EnterItemDetail);
  }

  private showButtons(item: DescribedItem): void {
    const openDetail = detailOf(item);
    this.setShown('window/item/btn_detail', !!openDetail);
    if (openDetail) this.onClickNode('window/item/btn_detail', openDetail);
    this.setShown('window/item/btn_use', item.dropType === DropTypes.ticket1);
    this.onClickNode('window/item/btn_use', () => goToScreen('Union:caipiao'));
  }

  /** A single one stands in the last slot. */
  private showAttributes(parts: string[]): void {
    const block = this.getNode('window/attrs')!;
    const texts = parts.length === 1 ? [undefined, undefined, parts[0]] : parts;
    for (const slot of ATTRIBUTE_SLOTS) {
      const text = texts[slot - 1];
      this.setShown(`window/attrs/attr${slot}`, !!text);
      if (text) this.setRichText(`window/attrs/attr${slot}/rich_attr`, getText('text00014', text));
    }
    block.active = true;
    const frame = this.getNode('window')!;
    frame.height += block.height;
    const move = (path: string, by: number) => {
      const part = frame.find(path);
      if (part) part.y += by;
    };
    for (const part of UPPER_PARTS) move(part, block.height / 2);
    for (const part of LOWER_PARTS) move(part, -block.height / 2);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemDetail': ItemDetail['args'];
  }
}
registerComponent('ItemDetail', ItemDetail);
