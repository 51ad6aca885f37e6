import { AnimUtil } from '../../../common/ui/AnimUtil';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { countDown, stopCountDown } from '../../../core/view/countDown';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { LaolunsiStep } from '../../../names/society/plazaScenes';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { PerformerPanels } from './PerformerPanels';
import type { StepRecord } from './records';
import type { StageField } from './StageField';

const PLACE = { x: 0, y: 200 };
const FADE_SECONDS = 1;

/** The big screen behind the stage: the countdown, the announcement of a round, the performers' feats, and the farewell. */
export class SceneLLSScreen {
  private readonly ui: Node;
  private readonly panels: PerformerPanels;

  constructor(
    private readonly field: StageField,
    prefab: Prefab,
  ) {
    this.ui = field.place(prefab, WalkLayer.mid_back, PLACE);
    this.panels = new PerformerPanels(field.scene, `${WalkLayer.mid_back}/${this.ui.name}/content`);
  }

  /** @param cd milliseconds until the show begins */
  show(record: StepRecord, cd: number): void {
    // The praise keeps what the performers have come with.
    if (record.step === LaolunsiStep.praise) return;
    for (const panel of this.ui.find('content')!.children) panel.active = false;
    setShown(this.part('txtTip'), false);
    stopCountDown(this.ui);
    this.showTitle(record.step);
    if (record.step === LaolunsiStep.comming) this.countDown(cd);
    if (record.step === LaolunsiStep.preview) setLabel(this.part('txtNum'), getText('text00933', record.leftNum ?? 0));
    if (record.step === LaolunsiStep.preview || record.step === LaolunsiStep.end)
      for (const part of ['txtNum', 'icon']) setShown(this.part(part), record.step === LaolunsiStep.preview);
    const panel = record.step === LaolunsiStep.onstage && this.panels.show(record);
    if (panel) AnimUtil.appear(this.field.scene, panel, FADE_SECONDS);
  }

  private part(name: string): Node | undefined {
    return this.ui.find(`common/${name}`);
  }

  private showTitle(step: LaolunsiStep): void {
    setShown(this.part('txtTitle'), step !== LaolunsiStep.onstage && step !== LaolunsiStep.reward);
    setLabel(this.part('txtTitle'), getText(step === LaolunsiStep.end ? 'text00932' : 'plaza.showTitle'));
  }

  private countDown(ms: number): void {
    countDown(this.ui, ms, left => {
      setShown(this.part('txtTip'), left > 0);
      setLabel(this.part('txtTip'), getText('text00931', Tool.msTurnToMS(left)));
    });
  }
}
