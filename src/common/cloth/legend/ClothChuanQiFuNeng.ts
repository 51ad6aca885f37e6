import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { AttrConst } from '../../../model/const/display/AttrConst';
import type { LegendRecord } from '../../../model/records/squad/LegendRecord';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import type { AttrKey, Attrs } from '../../../names/squad/attrs';
import { LEGEND_ATTRS } from '../../../names/squad/legend';
import { Actions, Network } from '../../../net/Network';
import { seenFirst } from '../../screen/secondTap';
import { TipManager } from '../../tips/TipManager';
import { toast } from '../../tips/toast';
import { type LegendHost, LegendStep } from './LegendStep';

const Color = { gained: '318e38', plain: '36526A', pending: '3CA320', short: 'FF1010', enough: 'FFFFFF' };
const FADE = { out: 0.1, in: 0.2 };

const bold = (color: string, text: string) => `<b><color=#${color}>${text}</color></b>`;
const isAtLimit = ({ empowerLv, maxEmpowerLv }: LegendRecord) => empowerLv >= maxEmpowerLv;

const costText = ({ empowerCost: [{ currNum, num }] }: LegendRecord) =>
  getText('legend.empowerCost', num > currNum ? Color.short : Color.enough, currNum, num);

/** Empowering: each try rolls two bonuses, which are saved or rolled anew. */
export class ClothChuanQiFuNeng extends LegendStep {
  /** The next result takes the place of one that shows. */
  private isReplacing = false;

  constructor(host: LegendHost) {
    super(host, 'prefab_clothfuneng');
  }

  protected init(): void {
    const { host, panel } = this;
    host.onClickNode(panel.find('btngrouop/right'), () => this.askToEmpower());
    host.onClickNode(panel.find('reset'), () => this.askToReset());
    host.onClickNode(panel.find('btngrouop/left'), () =>
      Network.Instance.send(Actions.MemberSaveEmpower, host.refresh, host.numberSkillId),
    );
  }

  protected draw(legend: LegendRecord): void {
    const { panel } = this;
    const { empowerAttr, tempEmpowerAttr, empowerLv, maxEmpowerLv } = legend;
    this.host.updatetitle(getText('text18522', empowerLv));
    for (const [k, key] of LEGEND_ATTRS.entries()) {
      const value = bold(empowerAttr[key] > 0 ? Color.gained : Color.plain, `${empowerAttr[key]}%`);
      setRichText(panel.find(`xiangqin/${k + 1}/rich_num`), value);
    }
    this.showPending(tempEmpowerAttr);
    setShown(panel.find('btngrouop/left'), !!tempEmpowerAttr);
    setShown(panel.find('reset'), empowerLv !== 0);
    panel.find('btngrouop/right')!.get(Sprite)!.gray = isAtLimit(legend);
    setRichText(panel.find('btngrouop/right/rich_txt'), isAtLimit(legend) ? getText('text18524') : costText(legend));
    setLabel(panel.find('label_tip'), getText('text18523', maxEmpowerLv));
  }

  private showPending(pending?: Attrs | null): void {
    const gained = LEGEND_ATTRS.filter(key => pending && pending[key] > 0);
    setShown(this.panel.find('funeng/mid'), !pending);
    for (const [k, side] of ['left', 'right'].entries()) {
      const box = this.panel.find(`funeng/${side}`)!;
      const fill = () => this.fillBox(box, gained[k], pending![gained[k]]);
      box.active = k < gained.length;
      if (box.active && this.isReplacing) this.fadeOver(box, fill);
      else if (box.active) fill();
    }
    this.isReplacing = false;
  }

  private fadeOver(box: Node, fill: () => void): void {
    const out = tween(box).to(FADE.out, { opacity: 0 }, { easing: 'sineInOut' });
    this.host.addTween(out.call(fill).to(FADE.in, { opacity: 255 }).start());
  }

  private fillBox(box: Node, key: AttrKey, percent: number): void {
    this.host.setSpriteNode(box.find('icon'), `texture/attr/sprite_icon_Affect_${key}`, GameModule.Common, false);
    setLabel(box.find('label_name'), AttrConst.getAttrConst(key).mainTag);
    setRichText(box.find('rich_num'), bold(Color.pending, `+${percent}%`));
  }

  private askToEmpower(): void {
    const { legend } = this;
    const noticeKey = `Chuanqiqiuyi_funeng_${User.Instance.playerId}`;
    const today = Tool.getCurrDay();
    if (isAtLimit(legend)) return toast('text18525');
    if (!legend.tempEmpowerAttr || core.storage.get(noticeKey, '') === today) return this.empower();
    gcore.uiMgr.notice({
      content: getText('text18526'),
      leftStr: getText('text01790'),
      leftFunc: () => this.empower(),
      rightStr: getText('text01222'),
      rightFunc: () => {},
      noticeKey,
      noticeChooseValue: today,
      noticeUnchooseValue: '',
    });
  }

  private empower(): void {
    const { host } = this;
    const rolled = () => {
      this.isReplacing = !!this.legend.tempEmpowerAttr;
      host.refresh();
    };
    // Another press pays for the next roll, and this one has not been seen.
    Network.Instance.send(Actions.MemberEmpowerLegendSkill, seenFirst(rolled), host.numberSkillId);
  }

  private askToReset(): void {
    const { host } = this;
    const { resetCost, resetReward, empowerLv } = this.legend;
    const question = getText('text18527', resetCost[0].num, resetCost[0].currNum, empowerLv, resetReward[0].num);
    const reset = () => Network.Instance.send(Actions.MemberResetEmpower, host.refresh, host.numberSkillId);
    TipManager.Instance.showWindow(question, getText('text01790'), getText('text01222'), reset);
  }
}
