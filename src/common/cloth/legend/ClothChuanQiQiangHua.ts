import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import type { LegendRecord, RefineResult } from '../../../model/records/squad/LegendRecord';
import type { LegendBranch } from '../../../model/records/squad/NumberSkillRecord';
import { ColorAuto } from '../../../names/ColorAuto';
import { GameModule } from '../../../names/GameModule';
import type { Attrs } from '../../../names/squad/attrs';
import { BranchState, LEGEND_ATTRS, LegendState, RefineState } from '../../../names/squad/legend';
import { Actions, Network } from '../../../net/Network';
import { seenFirst } from '../../screen/secondTap';
import { toast } from '../../tips/toast';
import { branchPicture } from '../jersey';
import { Celebration } from './ClothChuanQiBreak';
import { BranchMode } from './ClothChuanQiTanChuang';
import { LEGEND_PREFABS, type LegendHost, LegendStep } from './LegendStep';

const BUTTONS = { btn_one: 1, btn_ten: 10 };
const Color = { short: '#FF1010', enough: '#FFFFFF', locked: '#313030', inUse: '#159f20' };

const canPay = ({ refineCost: [cost] }: LegendRecord, times: number) => times * cost.num <= cost.currNum;

function flash(effect: Node): void {
  const skeleton = effect.get(Skeleton)!;
  effect.active = true;
  skeleton.onComplete = () => setShown(effect, false);
  skeleton.play('idle');
}

/** Refining: eight attributes rise to the round's cap, and each round that ends unlocks a branch. */
export class ClothChuanQiQiangHua extends LegendStep {
  private former?: Attrs;

  constructor(host: LegendHost) {
    super(host, 'prefab_clothqianghua');
  }

  protected init(): void {
    for (const [name, times] of Object.entries(BUTTONS))
      this.host.onClickNode(this.panel.find(`btngrouop/${name}`), () => this.refine(times));
  }

  protected draw(legend: LegendRecord): void {
    const { host, panel } = this;
    const [cost] = legend.refineCost;
    host.setLabel('window/chuanqi/res/label_num', cost.currNum);
    host.updatetitle(getText('text18521'));
    this.showAttrs(legend);
    for (const [k, row] of panel.find('fenzhi')!.children.entries()) this.showBranch(row, legend.branchInfo[k]);
    setShown(panel.find('btngrouop'), legend.state !== LegendState.empowering);
    setShown(panel.find('label_end'), legend.state === LegendState.empowering);
    setShown(panel.find('btngrouop/btn_ten/redTip'), canPay(legend, BUTTONS.btn_ten));
    for (const [name, times] of Object.entries(BUTTONS)) {
      const button = panel.find(`btngrouop/${name}`)!;
      host.setSpriteNode(button.find('sprite_res'), `texture/res/sprite_${cost.pic}`, GameModule.Common, false);
      setLabel(button.find('label_num'), `×${cost.num * times}`, canPay(legend, times) ? Color.enough : Color.short);
    }
  }

  private showAttrs({ refineAttr, maxAttr, round }: LegendRecord): void {
    const { panel, former } = this;
    for (const [k, key] of LEGEND_ATTRS.entries()) {
      const place = panel.find(`xiangqin/${k + 1}`)!;
      const value = `<color=#${ColorAuto.darkbule1}>${refineAttr[key]}</color>`;
      setRichText(place.find('rich_num'), `<b>${value}<color=#${ColorAuto.gray1}>/${maxAttr}</color></b>`);
      if (former && former[key] !== refineAttr[key]) flash(place.find('upEffect')!);
    }
    const sum = LEGEND_ATTRS.reduce((total, key) => total + refineAttr[key], 0);
    const progress = maxAttr > 0 ? Math.min(sum / (maxAttr * LEGEND_ATTRS.length), 1) : 0;
    panel.find('slider/sprite_pregress')!.get(Sprite)!.fillRange = progress;
    setLabel(panel.find('slider/label_num'), getText('text18528', round, Math.floor(100 * progress)));
    this.former = refineAttr;
  }

  private showBranch(row: Node, branch?: LegendBranch): void {
    row.active = !!branch;
    if (!branch) return;
    const { host } = this;
    const isLocked = branch.state === BranchState.locked;
    const [label, button] = [row.find('labellock/txt')!, row.find('labellock/btn_change')!];
    host.setSpriteNode(row.find('sprite_cloth'), branchPicture(branch), GameModule.Common, false);
    setLabel(row.find('label_name'), branch.name);
    setShown(row.find('lock'), isLocked);
    button.active = branch.state === BranchState.open;
    label.active = !button.active;
    setLabel(label, getText(isLocked ? 'text00611' : 'text18529'), isLocked ? Color.locked : Color.inUse);
    host.onClickNode(row, () =>
      gcore.uiMgr.openCommUI(`${LEGEND_PREFABS}/prefab_chuanqitanchuang`, null, BranchMode.single, branch),
    );
    host.onClickNode(button, () =>
      Network.Instance.send(Actions.MemberSwitchLegendSkill, host.refresh, host.numberSkillId, branch.branchId),
    );
  }

  private refine(times: number): void {
    const { host, legend } = this;
    if (!canPay(legend, times)) return toast('text18530');
    const celebration = `${LEGEND_PREFABS}/prefab_clothupbreak` as const;
    const refined = ({ data }: { data: RefineResult }) => {
      if (data.refineState > RefineState.goesOn)
        void gcore.uiMgr.openCommUI(celebration, null, Celebration.breakThrough, null, null, null, data, legend);
      host.refresh();
    };
    // Another press pays for ten more.
    const answered = times > 1 ? seenFirst(refined) : refined;
    Network.Instance.send(Actions.MemberRefineLegendSkill, answered, host.numberSkillId, times);
  }
}
