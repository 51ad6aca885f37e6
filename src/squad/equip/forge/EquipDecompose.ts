import { showEquipCard } from '../../../common/growth/equipFace';
import { commonCells, RecordList } from '../../../common/screen/RecordList';
import { askThen } from '../../../common/tips/askThen';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import type { Refund } from '../../../model/records/squad/GrowthRecord';
import { DropTypes } from '../../../names/DropTypes';
import { BEST_QUALITY, equipForge, MOST_DECOMPOSED } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { forScrap } from '../orders';
import { FORGE_PAGE, type Forge, ForgeTab } from './ForgeTab';

/** Purple and yellow. */
const AUTO_QUALITIES = [3, 4];

const idsOf = (pieces: EquipRecord[]) => pieces.map(({ id }) => id).join(',');

/** The tab that turns pieces into materials. */
export class EquipDecompose extends ForgeTab {
  /** In the order in which they were chosen. */
  private dpSelectArray: EquipRecord[] = [];
  /** What they bring. */
  private dpPreInfo: RewardRecord[] = [];
  private readonly chosenList: RecordList<EquipRecord>;
  private readonly returnList: RecordList<RewardRecord>;

  constructor(forge: Forge) {
    super(forge, 'decompose', forScrap);
    const area = `${FORGE_PAGE}/bgTop/content/decompose/detail`;
    this.chosenList = new RecordList(this.screen, `${area}/chosen`, commonCells.card, showEquipCard);
    this.returnList = new RecordList(this.screen, `${area}/returns`, commonCells.card, (cell, reward) =>
      CardFactory.Instance.setCard(cell, reward, null, reward.dropType !== DropTypes.Equip, true, true, true),
    );
    this.onButton('btnDecompose', () => this.callDp());
    this.onButton('btnAuto', () => this.autoAdd());
  }

  get emptyText(): string {
    return 'forge.nothingToDecompose';
  }

  updateUI(): void {
    const { dpSelectArray: chosen } = this;
    this.showDetail(chosen.length > 0);
    setShown(this.buttons.find('btnDecompose'), chosen.length > 0);
    setLabel(this.detail.find('label_count'), getText('text00217', chosen.length, MOST_DECOMPOSED));
    this.chosenList.show(chosen);
    this.returnList.show(this.dpPreInfo);
  }

  reset(): void {
    this.dpSelectArray = [];
    this.dpPreInfo = [];
  }

  protected isChosen(piece: EquipRecord): boolean {
    return this.dpSelectArray.includes(piece);
  }

  protected choose(piece: EquipRecord): void {
    const { dpSelectArray: chosen } = this;
    if (this.isChosen(piece)) this.change(chosen.filter(one => one !== piece));
    else if (chosen.length >= MOST_DECOMPOSED) toast('text00705');
    else this.change([...chosen, piece]);
  }

  private autoAdd(): void {
    const isSpare = (piece: EquipRecord) =>
      !piece.pmId && AUTO_QUALITIES.includes(piece.quality) && !this.isChosen(piece);
    const added = this.filtered.filter(isSpare).slice(0, MOST_DECOMPOSED - this.dpSelectArray.length);
    if (added.length > 0) this.change([...this.dpSelectArray, ...added]);
    else toast('text00706');
  }

  private change(chosen: EquipRecord[]): void {
    if (chosen.length === 0) return this.cancel();
    const show = ({ data }: { data: Refund }) => {
      this.dpSelectArray = chosen;
      this.dpPreInfo = data.reward ?? [];
      this.forge.updateUI();
    };
    Network.Instance.send(Actions.EquipPreviewDecompose, this.forge.previews.only(show), idsOf(chosen));
  }

  private callDp(): void {
    const { dpSelectArray: chosen, screen } = this;
    const done = ({ data }: { data: Refund }) => {
      gcore.uiMgr.showDropReward(data.reward);
      if (!screen.markClose) screen.enterForge(equipForge.decompose);
    };
    const decompose = () => Network.Instance.send(Actions.EquipDecompose, done, idsOf(chosen));
    if (chosen.some(({ quality }) => quality === BEST_QUALITY)) askThen(getText('text01250'), decompose);
    else decompose();
  }
}
