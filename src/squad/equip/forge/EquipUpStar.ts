/*
 * Lets a player choose a piece, shows its card as it is and with one star more, and asks the
 * server for that star. A tap sends two requests in a row, first for the preview and then for the
 * full record, and only the second answer sets `step`. Drawing, the buttons and the request for
 * the star all depend on `step`; the result window gets it as the state before. When that window
 * closes, the list is fetched anew and the piece is chosen again, unless its stars are full.
 */
import { showEquipCard } from '../../../common/growth/equipFace';
import { isShort } from '../../../common/shop/offer';
import { gcore } from '../../../core/gcore';
import { setPressable, setShown } from '../../../core/view/widgets';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { StepPreview } from '../../../model/records/squad/equipReplies';
import { GameModule } from '../../../names/GameModule';
import { equipForge } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { byGrowth } from '../orders';
import type { Before } from '../results/ForgeResult';
import { attrStepOf, type Forge, ForgeTab, showAttrStep, showCost } from './ForgeTab';

/** The tab that gives a piece its next star. */
export class EquipUpStar extends ForgeTab {
  /** The chosen piece in full, and what the star would do. */
  private step?: Before;

  constructor(forge: Forge) {
    super(forge, 'star', byGrowth);
    this.onButton('btnStar', () => this.callUpStar());
    this.onButton('btnCancel', this.cancel);
    this.screen.onClickNode(this.detail.find('btnLeft'), this.cancel);
    this.screen.onClickNode(this.detail.find('btnDecompose'), () => this.screen.enterForge(equipForge.decompose));
  }

  get emptyText(): string {
    return 'text00703';
  }

  updateUI(): void {
    const { step, detail } = this;
    this.buttons.active = !!step;
    this.showDetail(!!step);
    if (!step) return;
    const { info } = step;
    // A chosen piece must come with a cost. Only the first entry counts: it is shown, and it
    // decides whether the star button can be pressed.
    const [cost] = info.upStarCost!;
    showEquipCard(detail.find('left'), info);
    // A copy carries the raised star, so 2 becomes 3 on the right card while `info` keeps the
    // server's value.
    showEquipCard(detail.find('right'), { ...info, star: info.star + 1 });
    showAttrStep(detail.find('attr')!, step);
    showCost(detail.find('cost')!, cost);
    // Brings back the button that `callUpStar` hides when it sends its request.
    setShown(detail.find('btnDecompose'), true);
    setPressable(this.buttons.find('btnStar'), !isShort(cost));
  }

  reset(): void {
    this.step = undefined;
    this.sentFor = undefined;
  }

  protected isChosen(piece: EquipRecord): boolean {
    return piece.id === this.step?.info.id;
  }

  protected choose(piece: EquipRecord): void {
    // A second tap on the chosen piece takes the choice back.
    if (this.isChosen(piece)) return this.cancel();
    const { previews } = this.forge;
    // Keeps the preview until the record arrives, since `step` needs both: the attribute from the
    // first, `info` from the second.
    const show = (preview: StepPreview) =>
      previews.only(({ data }: { data: EquipRecord }) => {
        this.step = { ...attrStepOf(preview), info: data };
        this.sentFor = undefined;
        this.forge.updateUI();
      });
    const getDetailInfo = previews.only(({ data }: { data: StepPreview }) =>
      Network.Instance.send(Actions.EquipGetEquipInfo, show(data), piece.id),
    );
    Network.Instance.send(Actions.EquipPreviewStar, getDetailInfo, piece.id);
  }

  private callUpStar(): void {
    const { step, screen } = this;
    if (!step) return;
    const celebrate = ({ data }: { data: EquipRecord }) => {
      const goOn = screen.whileOpen(() => {
        this.reset();
        // `chooseById` searches the fetched list, so it has to wait for it. At full stars, say 5
        // of 5, the left side is true and nothing is chosen.
        this.forge.updateInfo(() => data.star === data.maxStar || this.chooseById(data.id));
      });
      void gcore.uiMgr.openUI('prefab_equipStarResult', GameModule.Equip, null, step, data, goOn);
    };
    setShown(this.detail.find('btnDecompose'), false);
    this.sentFor = step.info.id;
    Network.Instance.send(Actions.EquipUpStar, screen.whileOpen(celebrate), step.info.id);
  }
}
