/*
 * Shows one piece and offers what can be done with it from a player's card. `fetch` gets the
 * record and `draw` keeps it in `piece`, which the button handlers then read. After levelling or a
 * reset, `refresh` fetches again and also updates the card and the list behind. Wearing takes
 * another way: it refetches the outfit and closes both windows.
 */
import { showEquipHead } from '../../../common/growth/equipFace';
import { openForge } from '../../../common/growth/openForge';
import { type RoleCardHandle, refetchOutfit } from '../../../common/growth/RoleCardHandle';
import { NUMBER_EFFECT, PLAIN_EFFECT, showSuitBlock, suitLine } from '../../../common/growth/suitLines';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { isShort } from '../../../common/shop/offer';
import { currencyPicture, priceColor } from '../../../common/shop/prices';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setPressable } from '../../../core/view/widgets';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { GameModule } from '../../../names/GameModule';
import { equipForge, FORGED_QUALITY } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import type { EquipListView } from './EquipListView';

/**
 * The numbers are part of the window's arguments: `EquipListView` passes a plain 2, so they must
 * not be changed here alone.
 */
enum OpenedFrom {
  slot = 1,
  list = 2,
}

const BUTTONS = 'window/body/btns';

function levelLabel({ lv, currMaxLv, equipMaxLv }: EquipRecord): string {
  // The final cap is tested first, because a piece there may have reached its current cap too.
  // With a final cap of 60, level 60 gives `text00232`; level 40 with a current cap of 40 gives
  // `text00687`, and level 30 gives `text00685`.
  if (lv === equipMaxLv) return 'text00232';
  return lv === currMaxLv ? 'text00687' : 'text00685';
}

/** One piece, seen from a player's card: it is levelled, worn and replaced here. */
export class EquipDetail extends WindowDialog {
  /**
   * The list is passed only when it opened this window, hence the optional calls on it.
   */
  declare args: [card: RoleCardHandle, id: number, from: OpenedFrom, list?: EquipListView];
  /**
   * Replaced with each answer, so the buttons act on the piece as it was last fetched.
   */
  private piece!: EquipRecord;

  protected onOpen(): void {
    const [, id, from] = this.args;
    this.setLabel(`${BUTTONS}/btn_wear/txt`, getText(from === OpenedFrom.slot ? 'text01396' : 'text01397'));
    // From a slot the button leads to the list of other pieces; from the list it puts this one on.
    this.onClickNode(`${BUTTONS}/btn_wear`, from === OpenedFrom.slot ? this.replace : this.askToWear);
    this.onClickNode(`${BUTTONS}/btn_upLv`, this.levelUp);
    this.onClickNode(`${BUTTONS}/btn_break`, () => openForge(equipForge.break, id));
    this.onClickNode(`${BUTTONS}/btn_star`, () => openForge(equipForge.star, id));
    this.onClickNode('window/body/btn_reset', this.reset);
    this.fetch();
  }

  private fetch(): void {
    const [, id] = this.args;
    const show = this.whileOpen(({ data }: { data: EquipRecord }) => this.draw(data));
    Network.Instance.send(Actions.EquipGetEquipInfo, show, id);
  }

  /** The piece has changed, and so has all that shows it. */
  private readonly refresh = (): void => {
    const [card, , , list] = this.args;
    this.fetch();
    card.updateMemberInfo(null, true);
    list?.updateInfo();
  };

  private draw(piece: EquipRecord): void {
    const body = this.getNode('window/body')!;
    const { suitInfo, numFlag } = piece;
    this.piece = piece;
    body.active = true;
    showEquipHead(body.find('head')!, piece);
    this.setRichText(body.find('rich_attr'), getText('text00678', piece.intro));
    this.setLabel(body.find('label_intro'), piece.entryIntro ?? '');
    // Only the first effect is bound to the piece's number; those after it are drawn as plain
    // ones.
    const lines = (suitInfo ?? []).map((effect, k) => suitLine(effect, numFlag, k ? PLAIN_EFFECT : NUMBER_EFFECT));
    showSuitBlock(body.find('suit')!, getText('text00553', suitInfo?.[0]?.suitName ?? '', numFlag), lines);
    this.showLevelButton(piece);
    this.showButtons(piece);
  }

  private showLevelButton(piece: EquipRecord): void {
    const button = this.getNode(`${BUTTONS}/btn_upLv`)!;
    const cost = piece.upLvCost?.[0];
    // Either cap stops the levelling: the current one, or the final one of the piece.
    const isCapped = piece.lv === piece.currMaxLv || piece.lv === piece.equipMaxLv;
    setPressable(button, !isCapped);
    this.setLabel(button.find('txt'), getText(levelLabel(piece)));
    this.setShown(button.find('cost'), !!cost && !isCapped);
    // Without a cost its node has been hidden above, and there is nothing to write into it.
    if (!cost) return;

    this.setRichText(button.find('cost/rich_num'), getText('text00686', priceColor(cost), cost.currNum, cost.num));
    this.setSpriteNode(button.find('cost/icon'), currencyPicture(cost.pic), GameModule.Common, false);
  }

  private showButtons(piece: EquipRecord): void {
    const [card] = this.args;
    const { canUpLv, canBreak, canUpStar, canReplace, quality } = piece;
    const dots = { btn_upLv: canUpLv, btn_break: canBreak, btn_star: canUpStar, btn_wear: canReplace };
    // The red dots appear only for cards of group 1, even if the record says that a step is
    // possible.
    for (const [name, isLit] of Object.entries(dots))
      this.setShown(`${BUTTONS}/${name}/redTip`, card.roleInfo.group === 1 && !!isLit);
    for (const name of ['btn_break', 'btn_star']) this.setShown(`${BUTTONS}/${name}`, quality >= FORGED_QUALITY);
  }

  private levelUp(): void {
    const { piece } = this;
    // The order of the tests matters: a piece that cannot be levelled gives only a hint. If the
    // cost is short and a material is known, its details open instead. In all other cases the
    // request is sent.
    const material = piece.upNextLvCost?.[0];
    if (!piece.canUpLv) toast('text00688');
    else if (isShort(piece.upLvCost?.[0]) && material)
      void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, material);
    else Network.Instance.send(Actions.EquipUpLv, this.refresh, piece.id);
  }

  private replace(): void {
    const [card] = this.args;
    this.handleClose();
    void gcore.uiMgr.openUI('prefab_equipListView', GameModule.Equip, null, card, this.piece.type);
  }

  private askToWear(): void {
    const [card] = this.args;
    const { piece } = this;
    // Three cases: the player wears it already and gets a hint, someone else wears it and the
    // player is asked first, or it is free and put on at once.
    if (piece.pmId === card.playerMemberId) toast('text00689');
    else if (piece.pmId > 0) void gcore.uiMgr.openUI('prefab_equipConfirm', GameModule.Equip, null, piece, this.wear);
    else this.wear();
  }

  /**
   * An arrow field, because it is handed to `EquipConfirm` and must keep its `this` there.
   */
  private readonly wear = (): void => {
    const [card, id, , list] = this.args;
    const worn = () => {
      // This window closes only when the outfit has been fetched again, while the list closes
      // straight away.
      refetchOutfit(card, this.whileOpen(this.handleClose));
      list?.handleClose();
    };
    Network.Instance.send(Actions.EquipTakeEquip, worn, card.playerMemberId, id);
  };

  private reset(): void {
    // A piece at level 1 gets a hint, and the reset window does not open.
    if (this.piece.lv === 1) return toast('text00677');
    // `Rebuild` calls this whenever it is left, so the piece is fetched again even if nothing was
    // reset.
    const onClosed = this.whileOpen(this.refresh);
    void gcore.uiMgr.openUI(
      'rebuild/prefab_rebuildWindow',
      GameModule.Role,
      null,
      this,
      onClosed,
      false,
      true,
      this.piece,
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipDetail': EquipDetail['args'];
  }
}
registerComponent('EquipDetail', EquipDetail);
