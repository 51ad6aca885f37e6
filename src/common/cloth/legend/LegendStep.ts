import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { LegendNumber, LegendRecord } from '../../../model/records/squad/LegendRecord';
import { GameModule } from '../../../names/GameModule';

export const LEGEND_PREFABS = 'role/clothchuanqi';
export const STEP_HOLDER = 'window/chuanqi/content';

/** The legend dialog, as its steps see it. */
export interface LegendHost extends BaseView {
  readonly numberSkillId: number;
  readonly numberSkillInfo: LegendNumber;
  updatetitle(text: string): void;
  /** Fetches the number anew, shows the step that it is at, and tells the opener. */
  readonly refresh: () => void;
}

/** The panel of one step, in the lower half of the legend dialog. It is loaded when it is first opened. */
export abstract class LegendStep {
  protected panel!: Node;
  private state: 'new' | 'loading' | 'ready' = 'new';
  private isShown = false;

  constructor(
    protected readonly host: LegendHost,
    private readonly prefab: string,
  ) {}

  /** Shows the panel with the host's present record. */
  open(): void {
    this.isShown = true;
    if (this.state === 'new') this.load();
    else this.update();
  }

  hide(): void {
    this.isShown = false;
    this.update();
  }

  protected get legend(): LegendRecord {
    return this.host.numberSkillInfo.legend;
  }

  /** The panel has come. */
  protected abstract init(): void;

  protected abstract draw(legend: LegendRecord): void;

  private load(): void {
    this.state = 'loading';
    this.host.loadPrefab(`${LEGEND_PREFABS}/${this.prefab}`, GameModule.Common, prefab => {
      this.panel = this.host.getNode(STEP_HOLDER)!.addChild(prefab.instantiate());
      this.state = 'ready';
      this.init();
      this.update();
    });
  }

  private update(): void {
    if (this.state !== 'ready') return;
    setShown(this.panel, this.isShown);
    if (this.isShown) this.draw(this.legend);
  }
}
