import { anyDot } from '../../common/bars/dots';
import { FullPanel } from '../../common/screen/FullPanel';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { Events } from '../../names/Events';
import { TopUILayout } from '../../names/screens/topBar';
import { EQUIP_DRAW_TAB, equipForge } from '../../names/squad/equip';
import { EquipDrop } from './draw/EquipDrop';
import { EquipForge } from './forge/EquipForge';

type Tab = equipForge | typeof EQUIP_DRAW_TAB;

/** By tab. */
const BUTTONS = ['btnDrop', 'btnBreak', 'btnStar', 'btnDecompose', 'btnNum'];

/** The equipment screen: the draws, and the four tabs of the forge. Both pages are made when they are first needed. */
export class EquipShopMain extends FullPanel {
  declare args: [tab?: Tab | null, enterEquipId?: number | null, poolTag?: string | null];
  protected readonly settings = {
    name: 'EquipShopMain',
    layout: TopUILayout.equip,
  };
  private tab: Tab = EQUIP_DRAW_TAB;
  private drop?: EquipDrop;
  private forge?: EquipForge;

  enterDrop(): void {
    const [, , poolTag] = this.args;
    this.updateBtnSelectWithTag(EQUIP_DRAW_TAB);
    if (this.drop) this.drop.show();
    else this.drop = new EquipDrop(this, Number(poolTag ?? 0));
    this.forge?.hide();
  }

  enterForge(tab: equipForge): void {
    const [, enterEquipId] = this.args;
    this.updateBtnSelectWithTag(tab);
    this.forge ??= new EquipForge(this, enterEquipId);
    this.forge.enter(tab);
    this.drop?.hide();
  }

  updateBtnSelect(): void {
    const { tab } = this;
    const bar = this.getNode('bottom/tabs')!;
    CommonUtil.showClickState(bar, bar.find(BUTTONS[tab]));
    this.setShown(bar.find('btnDrop/redTip'), tab !== EQUIP_DRAW_TAB && anyDot('equipShop'));
    this.setShown(bar.find('btnStar/redTip'), tab !== equipForge.star && anyDot('mergeEquip.autoMergeEquip'));
  }

  protected onOpen(): void {
    const [tab] = this.args;
    for (const [index, name] of BUTTONS.entries()) this.onClickNode(`bottom/tabs/${name}`, () => this.enter(index));
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateBtnSelect, this);
    this.enter(tab ?? EQUIP_DRAW_TAB);
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_ResetTopNav);
    this.drop?.destroy();
  }

  private enter(tab: Tab): void {
    if (tab === EQUIP_DRAW_TAB) this.enterDrop();
    else this.enterForge(tab);
  }

  private updateBtnSelectWithTag(tab: Tab): void {
    this.tab = tab;
    this.updateBtnSelect();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'equip:equipShop/equipShopMain': EquipShopMain['args'];
  }
}
registerComponent('EquipShopMain', EquipShopMain);
