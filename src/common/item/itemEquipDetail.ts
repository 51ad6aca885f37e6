import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { AttrConst } from '../../model/const/display/AttrConst';
import type { EquipRecord, SuitEffect } from '../../model/records/squad/EquipRecord';
import { GameModule } from '../../names/GameModule';
import { equipForge } from '../../names/squad/equip';
import { Actions, Network } from '../../net/Network';
import { showEquipHead } from '../growth/equipFace';
import { openForge } from '../growth/openForge';
import { SuitColor, type SuitLine, type SuitTexts, showSuitBlock, suitLine } from '../growth/suitLines';
import { WindowDialog } from '../screen/WindowDialog';
import { showGetWays } from './getWays';

const TEXTS: SuitTexts = { name: ['text00556', 'text00558'], effect: ['text00557', 'text00559'] };
const NUMBER_PIECES = 2;

const lineOf = (effect: SuitEffect, number: number | string): SuitLine => ({
  ...suitLine(effect, number, TEXTS),
  stars: getText('text00272', effect.suitIntro),
});

/** Title and lines of a piece's suit. One of the catalogue has no number yet, and only promises its effect. */
function suitOf({ suitInfo, numFlag }: EquipRecord): [title: string, lines: SuitLine[]] {
  if (!suitInfo?.length) return ['', []];
  const [{ suitName }] = suitInfo;
  if ((numFlag ?? -1) >= 0)
    return [getText('text00553', suitName, numFlag), suitInfo.map(effect => lineOf(effect, numFlag))];
  const promise = {
    name: getText('text00554', SuitColor.inactive, NUMBER_PIECES),
    effect: getText('text00555', SuitColor.active, NUMBER_PIECES),
    stars: '',
  };
  return [getText('text00552', suitName), [promise, lineOf(suitInfo[0], '??')]];
}

/** Names a piece of the user's own, or one of the catalogue. */
type EquipReference = Partial<Pick<EquipRecord, 'id' | 'pmId' | 'equipId' | 'lv' | 'breakLv' | 'star' | 'numFlag'>>;

/** A piece of equipment as an item: what it does, and where it can be had. */
export class itemEquipDetail extends WindowDialog {
  /** With `isWhole`, the record is an `EquipRecord`, which is shown as it is. */
  declare args: [record: EquipReference, refresh?: (() => void) | null, isWhole?: boolean];

  override handleClose(): void {
    const [, refresh] = this.args;
    super.handleClose();
    refresh?.();
  }

  protected onOpen(): void {
    const [record, , isWhole] = this.args;
    const { id, equipId, lv, breakLv, star, numFlag } = record;
    const show = this.whileOpen(({ data }: { data: EquipRecord }) => this.draw(data));
    this.onClickNode('window/body/btn_decompose', () => openForge(equipForge.decompose, id));
    if (isWhole) this.draw(record as EquipRecord);
    else if (this.isOwned) Network.Instance.send(Actions.EquipGetEquipInfo, show, id ?? equipId!);
    else if (equipId)
      Network.Instance.send(Actions.EquipGetNpcInfo, show, equipId, lv ?? '', breakLv ?? '', star ?? '', numFlag ?? '');
  }

  private get isOwned(): boolean {
    const [{ id, pmId }] = this.args;
    return Number(id) > 0 || Number(pmId) > 0;
  }

  private draw(piece: EquipRecord): void {
    const body = this.getNode('window/body')!;
    const attribute = AttrConst.getAttrCharConst(piece.intro);
    body.active = true;
    this.setShown(body.find('btn_decompose'), this.isOwned);
    showEquipHead(body.find('head')!, piece);
    this.setLabel(body.find('label_intro'), piece.entryIntro ?? '');
    this.setRichText(body.find('attr/rich_attr'), getText('text00272', piece.intro));
    if (attribute)
      this.setSpriteNode(body.find('attr/icon'), `textures/sprite_icon_Affect_${attribute.type}`, GameModule.Role);
    showSuitBlock(body.find('suit')!, ...suitOf(piece));
    const leave = this.whileOpen(() => gcore.uiMgr.closeDialog(this));
    showGetWays(this, 'window/body/taskGroup', piece, leave);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:item/prefab_itemEquipDetail': itemEquipDetail['args'];
  }
}
registerComponent('itemEquipDetail', itemEquipDetail);
