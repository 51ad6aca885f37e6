import { Logger } from '../../../core/log/Logger';
import { getText } from '../../../core/text/LanguageMgr';
import { Label } from '../../../engine/draw/text/Label';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { LinkSkill } from '../../../names/match/skills';
import { Factory } from '../../../widgets/cards/Factory';
import type { FameRecord } from '../../../widgets/cards/MingrentangFactory';
import { MatchPanel, type PanelSettings } from '../MatchPanel';

/** A hall-of-fame partner and the skill that he brings. */
export interface PartnerCall {
  skillData: { action: string };
  roleData: FameRecord;
}

const INTROS: Record<string, string> = {
  [LinkSkill.xzbw]: 'text02097',
  [LinkSkill.fjlx]: 'text02098',
  [LinkSkill.sdzs]: 'text02099',
  [LinkSkill.txfc]: 'text02100',
  [LinkSkill.qsbf]: 'text02101',
  [LinkSkill.frzs]: 'text18498',
};

const STEP_TIME = 0.3;
const HOLD_TIME = 0.8;
const OFF_SCREEN = 750;

/** The cut-in of a hall-of-fame partner: his card slams onto the screen. The match stands while it shows. */
export class BattleMRTSkill extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_mrt_skill',
    layer: 'layer2',
    readyLog: '[Battle][BattleMRTSkill] battle BattleMRTSkill init finish',
  };
  /** The first is on the screen. */
  private readonly calls: [call: PartnerCall, endAction?: () => void][] = [];

  show(call: PartnerCall, onEnd?: () => void): void {
    Logger.info('[Battle] show mrt skill action:{}', call.skillData.action);
    if (this.calls.push([call, onEnd]) === 1) this.play(call);
  }

  close(): void {
    const [, endAction] = this.calls.shift() ?? [];
    const next = this.calls[0];
    this.hide();
    this.battle.resume();
    endAction?.();
    if (next) this.play(next[0]);
  }

  private play({ skillData: { action }, roleData }: PartnerCall): void {
    const { nodes } = this;
    const holder = nodes.get('role');
    this.battle.pause();
    nodes.move('sprite_skill', -OFF_SCREEN, 354);
    nodes.move('label_intro', OFF_SCREEN, -285);
    nodes.setPicture('sprite_skill', `mrt/sprite_skill_${action.toLowerCase()}`);
    nodes.setText('label_intro', INTROS[action] ? getText(INTROS[action]) : '');
    nodes.hide('label_intro');
    nodes.get('label_intro').get(Label)?.prepare();
    this.ui.active = true;
    holder.setScale(0);
    const loaded = () => nodes.later(0.1, () => this.nodeAnim(holder));
    Factory.Instance.createMingRenNode({ ...roleData, star: 0 }, holder, undefined, loaded, () => this.end());
  }

  private nodeAnim(holder: Node): void {
    const figure = holder.find('role/sprite_role');
    if (!figure) return this.end();
    figure.setScale(0);
    tween(holder)
      .to(STEP_TIME, { scale: 1.6 }, { easing: 'backOut' })
      .sequence(roleAnim(figure))
      .call(() => this.nodes.show('label_intro'))
      .parallel(infoAnim(this.nodes.get('sprite_skill')), infoAnim(this.nodes.get('label_intro')))
      .call(() => this.end())
      .start();
  }

  private end(): void {
    this.nodes.later(HOLD_TIME, () => this.close());
  }
}

const roleAnim = (figure: Node): Tween =>
  tween(figure).set({ scale: 3 }).to(STEP_TIME, { scale: 1 }, { easing: 'elasticOut' });

const infoAnim = (words: Node): Tween => tween(words).to(STEP_TIME, { x: 0 }, { easing: 'backOut' });
