import { anyDot } from '../../common/bars/dots';
import { padEdges, roomScale } from '../../common/screen/padEdges';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { registerComponent } from '../../engine/scene/registry';
import type { BagItem } from '../../model/records/bag';
import { BagTypes } from '../../names/bag';
import { DropTypes } from '../../names/DropTypes';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { byWorth, fillBagCell } from './bagCell';

/** What the player owns besides players. All that is done with it happens in the dialogs that its cells open. */
export class Bag extends BaseView {
  private tabs!: TabHost<'btnNormal' | 'btnPiece' | 'btnEquip'>;
  private list!: RecordList<BagItem>;
  private readonly refresh = this.whileOpen(() => this.tabs.refresh());

  override onCreate(): void {
    const { uiMgr } = gcore;
    uiMgr.showPanel('Bag', this, ...this.args);
    uiMgr.hideTopAround();
    padEdges(this.node);
    uiMgr.scaleWindowAnim(this, this.node, undefined, roomScale());
    core.message.dispatchEvent(Events.Event_Show_Manual_City2);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.showDots, this);
    for (const closer of ['mask', 'window/btn_close']) this.onClickNode(closer, () => uiMgr.popPanel());
    this.onClickNode('window/btn_fridge', () => uiMgr.openPanel('prefab_fridge', GameModule.Cook));
    uiMgr.showTopNav();
    this.list = new RecordList(this, 'window/ItemList', commonCells.card, (cell, item) =>
      fillBagCell(this, cell, item, this.refresh),
    );
    this.tabs = new TabHost(this, 'window/btnGroup/bg', {
      btnNormal: this.tabFor(BagTypes.normal),
      btnPiece: this.tabFor(BagTypes.piece),
      btnEquip: this.tabFor(BagTypes.equip),
    });
    this.tabs.select('btnNormal');
  }

  override onClose(): void {
    gcore.uiMgr.showTopAround();
  }

  private tabFor(tab: BagTypes): Tab {
    return {
      onEnter: () => this.list.showFromStart([]),
      reenters: true,
      fetch: ready =>
        Network.Instance.send(Actions.bagInfo, ({ data }) => ready(() => this.updateUI(tab, data.info ?? [])), tab),
    };
  }

  private updateUI(tab: BagTypes, items: BagItem[]): void {
    const asEquipment = (item: BagItem) => ({
      ...item,
      dropType: DropTypes.Equip,
      gotoDetail: true,
      closeFunc: this.refresh,
    });
    this.list.show(tab === BagTypes.equip ? items.map(asEquipment).sort(byWorth) : items);
    this.showDots();
  }

  private showDots(): void {
    const { tabs } = this;
    tabs.setDot('btnNormal', anyDot('useProp') && tabs.current !== 'btnNormal');
    tabs.setDot('btnPiece', anyDot('mergePiece') && tabs.current !== 'btnPiece');
  }
}

registerComponent('Bag', Bag);
