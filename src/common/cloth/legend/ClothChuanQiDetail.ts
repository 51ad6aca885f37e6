import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { triggerGuide } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import type { LegendNumber } from '../../../model/records/squad/LegendRecord';
import { Events } from '../../../names/Events';
import { LegendState } from '../../../names/squad/legend';
import { Actions, Network } from '../../../net/Network';
import { afterLostAnswer } from '../../screen/afterLostAnswer';
import { WindowDialog } from '../../screen/WindowDialog';
import { CommonUtil } from '../../ui/CommonUtil';
import { showJerseyCard } from '../jersey';
import { ClothChuanQiAnswer } from './ClothChuanQiAnswer';
import { Celebration } from './ClothChuanQiBreak';
import { ClothChuanQiFuNeng } from './ClothChuanQiFuNeng';
import { ClothChuanQiQiangHua } from './ClothChuanQiQiangHua';
import { ClothChuanQiTask } from './ClothChuanQiTask';
import { LEGEND_PREFABS, type LegendHost, type LegendStep } from './LegendStep';

const PANEL = 'window/chuanqi';
const GUIDE_DELAY = 0.2;

/** Keys of the title and the button of the steps that have no panel. */
const INVITATIONS: Partial<Record<LegendState, [title: string, button: string]>> = {
  [LegendState.closed]: ['text18519', 'text18518'],
  [LegendState.coronation]: ['text18521', 'text18520'],
};

/** A number's card, and below it the step at which its legend stands. */
export class ClothChuanQiDetail extends WindowDialog implements LegendHost {
  declare args: [skillId: number, onChange?: (() => void) | null];
  numberSkillInfo!: LegendNumber;
  private tab: 'btn_break' | 'btn_funeng' = 'btn_break';
  private current?: LegendStep;
  private readonly refining = new ClothChuanQiQiangHua(this);
  private readonly steps: Partial<Record<LegendState, LegendStep>> = {
    [LegendState.questions]: new ClothChuanQiAnswer(this),
    [LegendState.tasks]: new ClothChuanQiTask(this),
    [LegendState.refining]: this.refining,
    [LegendState.empowering]: new ClothChuanQiFuNeng(this),
  };

  get numberSkillId(): number {
    return this.args[0];
  }

  readonly refresh = (): void => {
    const [, onChange] = this.args;
    this.fetch();
    onChange?.();
  };

  updatetitle(text: string): void {
    this.setLabel(`${PANEL}/title/label_title`, text);
  }

  protected onOpen(): void {
    const openHelp = () => void gcore.uiMgr.openCommUI(`${LEGEND_PREFABS}/prefab_clothchuanqi_detail_tip`);
    this.onClickNode(`${PANEL}/btn_all`, this.goOn);
    this.onClickNode(`${PANEL}/btn_tip`, openHelp);
    for (const tab of ['btn_break', 'btn_funeng'] as const)
      this.onClickNode(`${PANEL}/btngroup/${tab}`, () => this.chooseTab(tab));
    this.fetch(() =>
      this.delayTask(
        () => branchGuide.isGuiding() && triggerGuide(Events.Event_Guide_Trigger_EnterClothChuanQi),
        GUIDE_DELAY,
      ),
    );
    // An empowerment whose answer has got lost waits to be saved. The next one would take its place unseen.
    afterLostAnswer(this, () => this.tab === 'btn_funeng' && this.fetch());
  }

  private fetch(done?: () => void): void {
    const show = ({ data }: { data: { numSkillInfo: LegendNumber } }) => {
      this.numberSkillInfo = data.numSkillInfo;
      this.draw();
      done?.();
    };
    Network.Instance.send(Actions.GetSimNumberSkill, this.whileOpen(show), this.numberSkillId);
  }

  private draw(): void {
    const { state, isNew } = this.numberSkillInfo.legend;
    const panel = this.getNode(PANEL)!;
    const invitation = INVITATIONS[state];
    const hasTabs = state === LegendState.empowering;
    const step = hasTabs && this.tab === 'btn_break' ? this.refining : this.steps[state];
    showJerseyCard(this, this.getNode('window/top')!, this.numberSkillInfo);
    for (const name of ['kanbanniang', 'btn_all']) this.setShown(panel.find(name), !!invitation);
    this.setShown(panel.find('res'), step === this.refining);
    this.setShown(panel.find('btn_tip'), state >= LegendState.refining);
    this.setShown(panel.find('btngroup'), hasTabs);
    this.setShown(panel.find('btngroup/btn_funeng/redTip'), !!isNew);
    CommonUtil.showClickState(panel.find('btngroup'), panel.find(`btngroup/${this.tab}`));
    if (invitation) {
      this.updatetitle(getText(invitation[0]));
      this.setLabel(panel.find('btn_all/txt'), getText(invitation[1]));
    }
    if (step !== this.current) this.current?.hide();
    this.current = step;
    step?.open();
  }

  private chooseTab(tab: typeof this.tab): void {
    const [, onChange] = this.args;
    const { legend } = this.numberSkillInfo;
    if (tab === 'btn_funeng' && legend.isNew) {
      legend.isNew = false;
      Network.Instance.send(Actions.MemberClearEmpowerTips, () => onChange?.(), this.numberSkillId);
    }
    this.tab = tab;
    this.draw();
  }

  private goOn(): void {
    const { pic, skillId, legend } = this.numberSkillInfo;
    const celebration = `${LEGEND_PREFABS}/prefab_clothupbreak` as const;
    if (legend.state === LegendState.closed) Network.Instance.send(Actions.MemberOpenLegend, this.refresh, skillId);
    else void gcore.uiMgr.openCommUI(celebration, null, Celebration.coronation, pic, skillId, this.refresh);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/clothchuanqi/prefab_clothchaunqiDetail': ClothChuanQiDetail['args'];
  }
}
registerComponent('ClothChuanQiDetail', ClothChuanQiDetail);
