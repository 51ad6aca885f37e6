import { showCoachHalf } from '../../common/coach/coachPictures';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide, triggerStepAt } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { CoachOption } from '../../model/records/squad/coachReplies';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';

const OPTIONS = ['choose1', 'choose2', 'choose3'];
/** Who speaks for a club without a head coach. */
const ASSISTANT = 'brolund';
const STEP = 0.2;
const GUIDE_DELAY = 0.1;

/** The value of an option, so many times. */
function valueText({ intro }: CoachOption, times: number): string {
  const [, value = '0'] = intro.split('+');
  const product = Number((Number.parseFloat(value) * times).toFixed(2));
  return getText(value.includes('%') ? 'text00013' : 'text00290', product);
}

/** Before a league match, the coach proposes three things. Choosing one closes the window. */
export class CoachSkillView extends WindowDialog {
  declare args: [endCallback?: (() => void) | null];
  protected override readonly settings = { closers: ['btn_skip'] };
  private isRevealing = false;
  private chosen?: { option: CoachOption; node: Node };

  /** After a refusal there is no other way out. */
  private readonly offerSkip = this.whileOpen(() => {
    if (this.getNode('btn_skip')) this.setShown('btn_skip', true);
    else this.handleClose();
  });

  protected onOpen(): void {
    Network.Instance.safeAsk(
      Actions.LeagueGetChooseCoachSkill,
      this.whileOpen(({ data }) => this.showOptions(data.randomEventList, data.coachPic)),
      this.offerSkip,
    );
  }

  protected override onLeave(): void {
    const [endCallback] = this.args;
    endCallback?.();
  }

  private showOptions(options: CoachOption[], coachPic?: string): void {
    this.setShown('btn_skip', options.length === 0);
    this.onClickNode('btn_choose', this.confirm);
    this.onClickNode('btn_miji', () => void gcore.uiMgr.openUI('prefab_coach_miji', GameModule.Match));
    showCoachHalf(this, this.getNode('dialog/sprite_role'), coachPic || ASSISTANT);
    for (const [i, option] of options.slice(0, OPTIONS.length).entries())
      this.showOption(this.getNode(OPTIONS[i])!, option);

    if (User.Instance.dlcVersion !== 1 || branchGuide.checkGuideDown(GameConst.guide_branch_coachAddSelect)) return;
    const best = this.getNode(OPTIONS[0]);
    triggerGuide(Events.Event_Guide_Trigger_CoachAddSelect_trigger);
    this.delayTask(() => triggerStepAt(Events.Event_Guide_Trigger_CoachAddSelect_Best, best), GUIDE_DELAY);
  }

  private showOption(node: Node, option: CoachOption): void {
    const { name, pic, intro, ratio } = option;
    const badge = ratio === 1 ? 'coachskill/sprite_copy' : `coachskill/sprite_times${ratio}`;
    node.active = true;
    this.setSpriteNode(node.find('sprite_bg'), `coachskill/sprite_bg_${ratio}`, GameModule.Buff);
    this.setSpriteNode(node.find('sprite_skill'), `texture/coachskills/${pic}`, GameModule.Common);
    this.setSpriteNode(node.find('sprite_times'), badge, GameModule.Buff);
    this.setLabel(node.find('label_skill'), name);
    this.setLabel(node.find('label_skilleffect'), intro.split('+')[0]);
    this.setLabel(node.find('label_skillnum'), valueText(option, 1));
    this.onClickNode(node, () => this.choose(node, option));
  }

  private choose(node: Node, option: CoachOption): void {
    if (this.isRevealing) return;
    this.chosen = { option, node };
    for (const name of OPTIONS) this.setShown(`${name}/sprite_choose`, name === node.name);
  }

  private confirm(): void {
    if (this.isRevealing) return;
    if (!this.chosen) return toast('text00480');
    const { option, node } = this.chosen;
    Network.Instance.ask(
      Actions.LeagueChooseCoachSkill,
      this.whileOpen(() => this.reveal(node, option)),
      this.offerSkip,
      option.id,
    );
  }

  /** The multiplier flies into the value. */
  private reveal(node: Node, option: CoachOption): void {
    if (this.isRevealing) return;
    this.isRevealing = true;
    this.setShown('btn_miji', false);
    if (option.ratio === 1) return this.handleClose();

    const value = node.find('label_skillnum')!;
    const multiply = () => {
      this.setLabel(value, valueText(option, option.ratio));
      const pulse = new Tween(value).to(STEP, { scale: 1.5 }).to(STEP, { scale: 1 });
      this.addTween(pulse.call(() => this.handleClose()).start());
    };
    const flight = new Tween(node.find('sprite_times')!).to(STEP, { x: value.x, y: value.y, scale: 1.3 });
    this.addTween(flight.to(STEP, { scale: 0 }).call(multiply).start());
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'buff:prefab_coachskill_window': CoachSkillView['args'];
  }
}
registerComponent('CoachSkillView', CoachSkillView);
