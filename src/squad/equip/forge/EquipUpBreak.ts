import { showEquipCard } from '../../../common/growth/equipFace';
import { commonCells, RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { AnimUtil } from '../../../common/ui/AnimUtil';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { BreakCosts, BreakPreview } from '../../../model/records/squad/equipReplies';
import { ColorAuto } from '../../../names/ColorAuto';
import { GameModule } from '../../../names/GameModule';
import { CERTAIN } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import type { Replies } from '../../../net/Replies';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { byGrowth } from '../orders';
import { type BreakMaterial, filledUp, materialsOf } from './breakMaterials';
import { attrStepOf, FORGE_PAGE, type Forge, type ForgeEntry, ForgeTab, showAttrStep } from './ForgeTab';

/** A piece that is about to be broken through, once the server has told what that takes. */
interface Attempt {
  piece: EquipRecord;
  preview: BreakPreview;
  materials: BreakMaterial[];
  needNum: number;
  /** In the order in which they were chosen. */
  chosen: BreakMaterial[];
}

const FAILURE_FADE_SECONDS = 0.5;

const consumeIds = (chosen: BreakMaterial[]) => chosen.map(({ id }) => id).join(',');

/** The tab that raises a piece's level cap, by a chance that its materials make. */
export class EquipUpBreak extends ForgeTab {
  private attempt?: Attempt;
  private readonly chosenList: RecordList<BreakMaterial>;

  constructor(forge: Forge) {
    super(forge, 'break', byGrowth);
    const table = `${FORGE_PAGE}/bgTop/content/break/detail/chosen`;
    this.chosenList = new RecordList(this.screen, table, commonCells.card, (cell, { card }) =>
      CardFactory.Instance.setCard(cell, card, null, false, false),
    );
    this.onButton('btnBreak', () => this.callEquipBreak());
    this.onButton('btnCancel', this.cancel);
    this.onButton('btnAuto', () => this.autoSelect());
  }

  get emptyText(): string {
    return this.attempt ? 'text00676' : 'text00704';
  }

  override get listsMaterials(): boolean {
    return this.attempt !== undefined;
  }

  override entries(): ForgeEntry[] {
    const { attempt } = this;
    if (!attempt) return super.entries();
    return attempt.materials.map(material => ({
      ...material,
      isChosen: attempt.chosen.includes(material),
      onTap: () => this.clickBreakCost(attempt, material),
    }));
  }

  updateUI(): void {
    this.buttons.active = this.listsMaterials;
    this.showDetail(this.listsMaterials);
    if (this.attempt) this.updateBreakGrid(this.attempt);
  }

  reset(): void {
    this.attempt = undefined;
    this.sentFor = undefined;
  }

  protected isChosen(piece: EquipRecord): boolean {
    return piece === this.attempt?.piece;
  }

  protected choose(piece: EquipRecord): void {
    if (this.isChosen(piece)) return this.cancel();
    const { previews } = this.forge;
    const begin = (preview: BreakPreview) =>
      previews.only(({ data }: { data: BreakCosts }) => {
        this.attempt = { piece, preview, materials: materialsOf(data), needNum: data.needNum, chosen: [] };
        this.forge.updateUI();
      });
    const fetchMaterials = previews.only(({ data }: { data: BreakPreview }) =>
      Network.Instance.send(Actions.EquipGetEquipBreakCostList, begin(data), piece.id),
    );
    Network.Instance.send(Actions.EquipPreviewBreak, fetchMaterials, piece.id, '');
  }

  private clickBreakCost(attempt: Attempt, material: BreakMaterial): void {
    const others = attempt.chosen.filter(one => one !== material);
    if (others.length < attempt.chosen.length) this.change(attempt, others);
    else if (attempt.preview.prob >= CERTAIN) toast('text00707');
    else this.change(attempt, [...others, material]);
  }

  private autoSelect(): void {
    const { attempt } = this;
    if (attempt)
      this.change(attempt, filledUp(attempt.chosen, attempt.materials, attempt.preview.prob, attempt.needNum));
  }

  private change(attempt: Attempt, chosen: BreakMaterial[]): void {
    const show = ({ data: preview }: { data: BreakPreview }) => {
      Object.assign(attempt, { preview, chosen });
      this.forge.updateUI();
    };
    const answered = this.forge.previews.only(show);
    Network.Instance.send(Actions.EquipPreviewBreak, answered, attempt.piece.id, consumeIds(chosen));
  }

  private updateBreakGrid({ piece, preview, chosen }: Attempt): void {
    const { detail } = this;
    const { prob, luckyPoint, privilegeLuckyPoint } = preview;
    const color = prob >= CERTAIN ? ColorAuto.Bule : ColorAuto.Red;
    showEquipCard(detail.find('left'), piece);
    showEquipCard(detail.find('right'), { ...piece, breakLv: piece.breakLv + 1 });
    setLabel(detail.find('label_cap'), getText('text00708', preview.currMaxLv));
    showAttrStep(detail.find('attr')!, attrStepOf(preview));
    const chance = getText('text01409', color, prob, luckyPoint, ColorAuto.Yellow0, privilegeLuckyPoint);
    setRichText(detail.find('chance/rich_result'), chance);
    this.chosenList.show(chosen);
  }

  private callEquipBreak(): void {
    const { attempt } = this;
    if (!attempt) return;
    const done = this.screen.whileOpen(({ data }: { data: Replies['equip@break'] }) => {
      this.showOutcome(attempt, data);
      this.cancel();
      const hadLastBreak = data.breakLv === data.maxBreakLv;
      this.forge.updateInfo(() => this.attempt || hadLastBreak || this.chooseById(data.id));
    });
    this.sentFor = attempt.piece.id;
    Network.Instance.send(Actions.EquipBreak, done, attempt.piece.id, consumeIds(attempt.chosen));
  }

  private showOutcome({ piece, preview }: Attempt, after: Replies['equip@break']): void {
    const step = attrStepOf(preview);
    const showReward = () => gcore.uiMgr.showDropReward(after.reward);
    const showStars = () => {
      const star = { ...step, newNum: after.afterAttrs[step.attr] ?? step.newNum, info: { star: piece.star } };
      void gcore.uiMgr.openUI('prefab_equipStarResult', GameModule.Equip, null, star, after, showReward);
    };
    const next = after.star > piece.star ? showStars : showReward;
    const before = { ...step, info: piece };
    const broken = { ...after, currMaxLv: preview.currMaxLv };
    if (after.breakFlag)
      return void gcore.uiMgr.openUI('prefab_equipBreakResult', GameModule.Equip, null, before, broken, next);
    AnimUtil.scaleAndFade(this.screen, this.screen.getNode(`${FORGE_PAGE}/bgTop/fail`)!, FAILURE_FADE_SECONDS);
    showReward();
  }
}
