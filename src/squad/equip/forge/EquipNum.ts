import { showEquipCard } from '../../../common/growth/equipFace';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { NumberOffer, NumberPreview } from '../../../model/records/squad/equipReplies';
import { ColorAuto } from '../../../names/ColorAuto';
import { GameModule } from '../../../names/GameModule';
import { BEST_QUALITY, equipForge } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { forNumber } from '../orders';
import { twoDigits } from '../twoDigits';
import { EquipNumSelect } from './EquipNumSelect';
import { type Forge, ForgeTab, showCost } from './ForgeTab';

/** The tab that puts another jersey number on a piece of the best quality. */
export class EquipNum extends ForgeTab {
  private choice?: { piece: EquipRecord; preview?: NumberPreview; target?: NumberOffer };
  private picker?: EquipNumSelect;

  constructor(forge: Forge) {
    super(forge, 'num', forNumber);
    this.onButton('btnNum', () => this.change());
    this.onButton('btnCancel', this.cancel);
    this.screen.onClickNode(this.detail.find('btnNumber'), () => this.pick());
  }

  get emptyText(): string {
    return 'forge.nothingToRenumber';
  }

  override handleInfo(pieces: readonly EquipRecord[]): void {
    super.handleInfo(pieces.filter(({ quality }) => quality === BEST_QUALITY));
  }

  updateUI(): void {
    const { detail } = this;
    const { piece, preview, target } = this.choice ?? {};
    this.showDetail(!!preview);
    setPressable(this.buttons.find('btnNum'), !!target);
    if (!piece || !preview) return;
    showEquipCard(detail.find('left'), piece);
    showCost(detail.find('cost')!, preview.cost[0]);
    setShown(detail.find('right'), !!target);
    if (target) showEquipCard(detail.find('right'), { ...piece, numFlag: target.numFlag });
    const [text, color] = target
      ? [twoDigits(target.numFlag), ColorAuto.Yellow]
      : [getText('forge.pick'), ColorAuto.Green];
    setLabel(detail.find('btnNumber/txt'), text, `#${color}`);
  }

  reset(): void {
    this.choice = undefined;
    this.picker?.hide();
  }

  protected isChosen(piece: EquipRecord): boolean {
    return piece === this.choice?.piece;
  }

  protected choose(piece: EquipRecord): void {
    if (this.isChosen(piece)) return this.cancel();
    const show = this.forge.previews.only(({ data }: { data: NumberPreview }) => {
      this.choice = { piece, preview: data };
      this.forge.updateUI();
    });
    this.choice = { piece };
    this.forge.updateUI();
    Network.Instance.send(Actions.EquipPreviewChangeEquipNumber, show, piece.id);
  }

  private pick(): void {
    const { choice } = this;
    if (!choice?.preview) return;
    this.picker ??= new EquipNumSelect(this.screen);
    this.picker.openUI(choice.preview.changeNumberSkill, choice.target, target => {
      choice.target = target;
      this.updateUI();
    });
  }

  private change(): void {
    const { screen } = this;
    const { piece, target } = this.choice ?? {};
    if (!piece || !target) return;
    const beginAnew = screen.whileOpen(() => screen.enterForge(equipForge.num));
    const celebrate = ({ data }: { data: EquipRecord }) =>
      void gcore.uiMgr.openUI('prefab_equipNumResult', GameModule.Equip, null, piece, data, beginAnew);
    Network.Instance.send(Actions.EquipChangeEquipNumber, screen.whileOpen(celebrate), piece.id, target.skillId);
  }
}
