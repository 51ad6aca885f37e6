import { asItem } from '../../../common/growth/equipFace';
import { priceColor } from '../../../common/shop/prices';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import type { Latest } from '../../../core/view/Latest';
import { setLabel, setRichText } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { AttrConst } from '../../../model/const/display/AttrConst';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { StepPreview } from '../../../model/records/squad/equipReplies';
import type { AttrKey } from '../../../names/squad/attrs';
import { type equipForge, fitsPosition } from '../../../names/squad/equip';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { type Rank, ranked } from '../orders';

export const FORGE_PAGE = 'content/prefab_equipForge';

/** The filter that lets every position through. */
export const typeAll = 5;

/** The forge, as its tabs see it. */
export interface Forge {
  readonly screen: BaseView & { enterForge(tab: equipForge): void };
  readonly currType: number;
  /** For what a choice asks of the server; a change of tabs drops it. Nothing is chosen before the answer, or it would not show. */
  readonly previews: Latest;
  updateUI(): void;
  /** Fetches the tab's list anew and redraws. */
  updateInfo(done?: () => void): void;
}

/** One cell of the forge's list. */
export interface ForgeEntry {
  card: ItemRecord;
  wearer?: string;
  isChosen: boolean;
  onTap(): void;
}

/** The attribute that a step shows, before and after. */
export interface AttrStep {
  attr: AttrKey;
  attrName: string;
  oldNum: number;
  newNum: number;
}

export function attrStepOf({ beforeAttrs, afterAttrs }: StepPreview): AttrStep {
  const attr = Object.keys(beforeAttrs)[0] as AttrKey;
  const attrName = AttrConst.getAttrConst(attr).mainTag;
  return { attr, attrName, oldNum: beforeAttrs[attr] ?? 0, newNum: afterAttrs[attr] ?? 0 };
}

export function showAttrStep(line: Node, { attrName, oldNum, newNum }: AttrStep): void {
  setLabel(line.find('txtName'), attrName);
  setLabel(line.find('txtOldNum'), oldNum);
  setLabel(line.find('txtNewNum'), newNum);
}

/** A material's card, with what is held and what is needed. */
export function showCost(place: Node, cost: RewardRecord): void {
  CardFactory.Instance.setCard(place.find('card')!, cost, null, true, false);
  setRichText(place.find('rich_num'), getText('text00686', priceColor(cost), cost.currNum, cost.num));
}

/** What one tab puts into the forge: its area above the list, the list's cells, and its buttons. */
export abstract class ForgeTab {
  /** The piece whose step has been asked for, until a choice is made anew. */
  sentFor?: number;
  protected readonly screen: Forge['screen'];
  protected readonly detail: Node;
  protected readonly buttons: Node;
  protected pieces: EquipRecord[] = [];

  constructor(
    protected readonly forge: Forge,
    readonly name: keyof typeof equipForge,
    private readonly rank: Rank,
  ) {
    this.screen = forge.screen;
    this.detail = this.screen.getNode(`${FORGE_PAGE}/bgTop/content/${name}/detail`)!;
    this.buttons = this.screen.getNode(`${FORGE_PAGE}/bgBottom/btns/${name}`)!;
  }

  /** Key of what an empty list says. */
  abstract get emptyText(): string;

  /** The list shows materials for a chosen piece: it has no filter then. */
  get listsMaterials(): boolean {
    return false;
  }

  handleInfo(pieces: readonly EquipRecord[]): void {
    this.pieces = ranked(pieces, this.rank);
  }

  entries(): ForgeEntry[] {
    return this.filtered.map(piece => ({
      card: asItem(piece),
      wearer: piece.pmId > 0 ? piece.memberName : undefined,
      isChosen: this.isChosen(piece),
      onTap: () => this.choose(piece),
    }));
  }

  /** As a tap on it would. An id that is not listed is passed over. */
  chooseById(id: number): void {
    const piece = this.pieces.find(one => one.id === id);
    if (piece) this.choose(piece);
  }

  /** Draws its area and its buttons. */
  abstract updateUI(): void;

  /** Forgets what was chosen. */
  abstract reset(): void;

  protected abstract choose(piece: EquipRecord): void;

  protected abstract isChosen(piece: EquipRecord): boolean;

  protected get filtered(): EquipRecord[] {
    const { currType } = this.forge;
    return this.pieces.filter(({ memberType }) => currType === typeAll || fitsPosition(memberType, currType));
  }

  protected onButton(name: string, action: () => void): void {
    this.screen.onClickNode(this.buttons.find(name), action);
  }

  /** Without details the area says what the tab is for. */
  protected showDetail(isShown: boolean): void {
    this.detail.active = isShown;
    this.detail.parent!.find('hint')!.active = !isShown;
  }

  protected readonly cancel = (): void => {
    this.forge.previews.drop();
    this.reset();
    this.forge.updateUI();
  };
}
