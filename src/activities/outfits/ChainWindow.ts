import { RecordList } from '../../common/screen/RecordList';
import { gcore } from '../../core/gcore';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { StepPack } from '../../model/records/activities/ActivityRows';
import type { AdType } from '../../names/hosts/AdType';
import { TaskState } from '../../names/TaskState';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { COUNTED_DOWN } from '../frame/countedDown';
import { fillStepRow, type StepPrices, takeStepPack } from '../frame/stepPacks';
import type { ChainInfo } from './records';

/** How one chain differs from the others. */
export interface ChainSettings extends ActivitySettings, StepPrices {
  adType: AdType;
  /** A prefab of its module, which is told the activity. */
  preview: string;
  hasArrows?: boolean;
}

/** What all have in common. */
export const CHAIN = { ...COUNTED_DOWN, hasArrows: true } satisfies Partial<ChainSettings>;

const ROW_PITCH = 158;
/** An open pack from this index on is scrolled to. */
const FIRST_SCROLLED = { index: 3, offset: 258 };

/** Packs that are taken one after the other: for free, for an advert or for money. */
export abstract class ChainWindow extends ActivityWindow<ChainInfo> {
  protected abstract override readonly settings: ChainSettings;
  protected packs!: RecordList<StepPack>;

  protected onOpen(): void {
    const { id, preview } = this.settings;
    this.packs = new RecordList(this, 'window/tbview', 'prefab_lineNode', (row, pack, index) =>
      this.updateLineNode(row, pack, index),
    );
    this.onClickNode('window/btnDetail', () => void gcore.uiMgr.openUI(preview, this.module, null, id));
  }

  protected draw({ packList }: ChainInfo): void {
    this.packs.show(packList);
  }

  protected override onFirstDraw(): void {
    const beyond = this.packs.records.findIndex(({ state }) => state === TaskState.done) - FIRST_SCROLLED.index;
    if (beyond >= 0)
      this.delayTask(() => this.packs.scrollToOffset(FIRST_SCROLLED.offset + ROW_PITCH * beyond, 0.01), 0.1);
  }

  private updateLineNode(row: Node, pack: StepPack, index: number): void {
    const arrow = row.find('img_arrow')!;
    fillStepRow(row, pack, () => takeStepPack(pack, this.model, this.settings.adType), this.settings);
    arrow.active = !!this.settings.hasArrows && index > 0;
    arrow.get(Sprite)!.gray = pack.state === TaskState.claimed;
  }
}
