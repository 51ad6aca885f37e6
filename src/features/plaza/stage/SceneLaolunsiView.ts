import { TipManager } from '../../../common/tips/TipManager';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { WidgetUtil } from '../../../core/util/WidgetUtil';
import { LayerName } from '../../../core/view/Layer';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { PinnedEdges } from '../../../engine/widgets/PinnedEdges';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { LaolunsiStep } from '../../../names/society/plazaScenes';
import { Actions, Network } from '../../../net/Network';
import type { Loalunsi } from './Loalunsi';
import type { StageField } from './StageField';

/** Seconds between two flowers of the automatic sender. */
const AUTO_INTERVAL = 0.2;
const PULSE = { scale: 1.2, seconds: 0.2 };

/** The buttons over the stage show: the way out, the rules, flowers, their box, and the automatic sender. */
export class SceneLaolunsiView {
  private readonly ui: Node;
  private readonly field: StageField;
  private readonly pulses = new Map<Node, Tween>();
  private autoSend = User.Instance.isFuncOpen(FuncId.LaolunsiAutoFlower);
  private autoSendTaskId?: number;

  constructor(
    private readonly show: Loalunsi,
    prefab: Prefab,
  ) {
    const { field } = show;
    this.field = field;
    this.ui = field.addOverlay(prefab.instantiate(), LayerName.UI);
    const rules = this.ui.find('prefab_ruleDetail');
    const taps = {
      btn_back: () => field.leave(0, 0),
      btn_tip: () => setShown(rules, true),
      prefab_ruleDetail: () => setShown(rules, false),
      btn_flower: () => this.clickFlower(),
      btn_auto: () => this.clickAuto(),
    };
    for (const [path, tap] of Object.entries(taps)) field.scene.onClickNode(this.ui.find(path), tap);
    for (const path of ['btn_back', 'btn_tip']) WidgetUtil.padTop(this.ui.find(path)!.get(PinnedEdges)!);
    for (const path of ['btn_back', 'btn_tip', 'btn_auto']) setShown(this.ui.find(path), !field.inGuide);
    this.setPraising(false);
    this.drawAuto();
    core.message.dispatchEvent(Events.Event_reduce_joystick);
  }

  changeStep(): void {
    setShown(this.ui.find('btn_flower'), this.show.step !== LaolunsiStep.end);
    this.draw();
    this.restartAutoSend();
  }

  /** The user's flowers, and how far they have filled the box. */
  draw(): void {
    if (!this.show.llsData) return;
    const { myFlowerNum, boxFlowerNum, currBoxNum, boxLimitNum } = this.show.llsData;
    const box = this.ui.find('btn_box')!;
    setLabel(this.ui.find('btn_flower/label_num'), myFlowerNum);
    box.active = currBoxNum < boxLimitNum;
    setLabel(box.find('label_num'), getText('text00217', myFlowerNum, boxFlowerNum));
    box.find('sprite_progress')!.get(Sprite)!.fillRange = Math.min(1, myFlowerNum / boxFlowerNum);
  }

  setPraising(isPraising: boolean): void {
    const button = this.ui.find('btn_flower')!;
    setPressable(button, isPraising);
    this.pulse(button, isPraising);
    this.setBoxPulse(isPraising);
  }

  setBoxPulse(isOn: boolean): void {
    this.pulse(this.ui.find('btn_box/sprite_box')!, isOn);
  }

  /** Without a waiting screen: five a second would keep the user from walking. */
  clickFlower(): void {
    Network.Instance.sendWithoutModal(
      this.field.inGuide ? Actions.LaolunsiGuideSendFlower : Actions.LaolunsiSendFlower,
      () => {},
    );
  }

  private pulse(node: Node, isOn: boolean): void {
    this.pulses.get(node)?.stop();
    node.setScale(1);
    if (!isOn) return;
    const { scale, seconds } = PULSE;
    this.pulses.set(node, tween(node).to(seconds, { scale }).to(seconds, { scale: 1 }).repeat().start());
  }

  private clickAuto(): void {
    if (!User.Instance.isFuncOpen(FuncId.LaolunsiAutoFlower))
      return TipManager.Instance.openTips(FuncId.LaolunsiAutoFlower);
    this.autoSend = !this.autoSend;
    this.drawAuto();
    this.restartAutoSend();
  }

  private drawAuto(): void {
    const picture = `texture/sprite_bg_auto${this.autoSend ? '2' : ''}`;
    this.field.setSpriteFrame2(this.ui.find('btn_auto/sprite_bg'), picture, GameModule.Scene_Laolunsi);
  }

  private restartAutoSend(): void {
    const { field, show } = this;
    field.cancel(this.autoSendTaskId);
    if (!this.autoSend || show.step !== LaolunsiStep.praise) return;
    this.autoSendTaskId = field.delay(() => {
      if (!show.llsData || show.llsData.myFlowerNum >= show.llsData.boxFlowerNum) return;
      this.clickFlower();
      this.restartAutoSend();
    }, AUTO_INTERVAL);
  }
}
