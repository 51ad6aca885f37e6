import { core } from '../../../core/core';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { InputBlocker } from '../../../engine/widgets/InputBlocker';
import { BattleHandleType, QteType, SkillType } from '../../../names/match/BattleConst';
import { BattleType, Choice, MatchForm } from '../../../names/match/battle';
import { Skill } from '../../../names/match/skills';
import { Actions, Network } from '../../../net/Network';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { ChoiceButtons, type OfferedSkill } from './ChoiceButtons';
import { ChoiceClock } from './ChoiceClock';
import { decisionOf, isBeforeSkills, isSecondPlayer, SkillState, usersOptions } from './choiceRules';
import { ShotFigures } from './ShotFigures';

/** Seconds for which automatic play lets the panel be seen. */
const AUTO_DELAY = 1;

/**
 * The choice before a shot, a penalty or a free kick. The user, automatic play or the clock makes it; it goes into
 * `chooseOpt` of the blackboard, and the opener is called back once. The opener sends it, and sets the match going again.
 */
export class BatttleQTE extends MatchPanel {
  protected readonly settings: PanelSettings = {
    prefab: 'prefab_battle_qte',
    layer: 'layer1',
    edge: 'bottom',
    readyLog: '[Battle][BattleQTE] battle qte init finish',
  };
  private buttons!: ChoiceButtons;
  private figures!: ShotFigures;
  private readonly clock = new ChoiceClock();
  /** The choice that is still to be made. */
  private open?: { panelType: QteType; chooseEndAction: () => void; rengyiqiuMidSkill?: OfferedSkill };
  private autoTaskId?: number;

  show(onChosen: () => void): void {
    const { battle } = this;
    const { ballOwner, doorKeeper } = battle.blackBoard;
    const info = decisionOf(battle);
    battle.handle.excute(BattleHandleType.onOpenQte);
    if (battle.isVedio || !info || !ballOwner || !doorKeeper) return this.skip(onChosen);
    this.present({ panelType: QteType.normal, chooseEndAction: onChosen }, () => {
      const player = battle.isUserAttSide() ? ballOwner : doorKeeper;
      battle.pause();
      if (player.skillMap.get(SkillType.active)?.action === Skill.sdjg) info.attPanel.skillState = SkillState.ready;
      if (isBeforeSkills()) info.attPanel.skillState = SkillState.none;
      this.buttons.showShot(info, player);
      if (this.buttons.hasLink) battle.view.viewer?.updateMRT();
      this.figures.show(info, ballOwner, doorKeeper);
      battle.guide.trigger.handleProp(ballOwner, ballOwner.resists);
    });
  }

  showDianqiu(onChosen: () => void): void {
    if (this.battle.isVedio) return this.skip(onChosen);
    this.present({ panelType: QteType.dianqiu, chooseEndAction: onChosen }, () => {
      this.buttons.showPenalty();
      this.figures.hide();
      this.battle.guide.trigger.handleDianqiu();
    });
  }

  /** Only the side that kicks may use the combination skill. */
  showRenyiqiu(onChosen: () => void, combination?: OfferedSkill | null): void {
    const { battle } = this;
    if (battle.isVedio) return this.skip(onChosen);
    const rengyiqiuMidSkill = (battle.isUserAttSide() && combination) || undefined;
    this.present({ panelType: QteType.renyiqiu, chooseEndAction: onChosen, rengyiqiuMidSkill }, () => {
      this.buttons.showFreeKick(usersOptions(battle, battle.blackBoard.renyiqiu_update), rengyiqiuMidSkill);
      this.figures.hide();
      battle.guide.trigger.handleRenyiqiu();
    });
  }

  clickLeft(): void {
    this.click(this.isMirrored() ? Choice.right : Choice.left);
  }

  clickRight(): void {
    this.click(this.isMirrored() ? Choice.left : Choice.right);
  }

  clickMiddle(): void {
    const { open } = this;
    if (!open || open.panelType === QteType.dianqiu) return;
    if (open.panelType === QteType.renyiqiu) return this.click(open.rengyiqiuMidSkill ? Choice.skill : Choice.left);
    // Marks other than that of a skill that is used up only warn: the server then plays a plain shot.
    if (!isBeforeSkills() && this.skillState !== SkillState.used) this.click(Choice.skill);
    else this.battle.view.viewer?.userClickSkill();
  }

  clickMRT(): void {
    this.click(Choice.link);
  }

  autoChoose(): void {
    const { battle, open } = this;
    if (!open || open.panelType === QteType.renyiqiu || isSecondPlayer(battle)) return;
    if (open.panelType === QteType.dianqiu) return RandomUtil.nextDouble() > 0.5 ? this.clickRight() : this.clickLeft();
    if (this.buttons.hasLink) this.clickMRT();
    else if (this.skillState === SkillState.ready) this.clickMiddle();
    else this.clickLeft();
  }

  /** The choice stands in `chooseOpt`. */
  endChoose(): void {
    const { open } = this;
    if (!open) return;
    this.settle();
    open.chooseEndAction();
    this.battle.view.viewer?.editorFiinsh();
    this.close();
  }

  /** The server has answered the choice. */
  chooseEnd(): void {
    this.close();
    this.battle.view.viewer?.hide();
  }

  close(): void {
    this.settle();
    this.battle.handle.excute(BattleHandleType.onOpenQteEnd);
    this.battle.blackBoard.qteOpenFinish = false;
    this.ui.active = false;
  }

  getQteActive(): boolean {
    return this.ui?.active ?? false;
  }

  /** A frame has come that nobody has asked for: the other player of the team has chosen. */
  teamBattleEnd(): void {
    if (this.battle.data.attType === MatchForm.timed) this.choose(Choice.left);
  }

  /** As `teamBattleEnd`, in a live match. */
  kfMatchEnd(): void {
    this.choose(Choice.left);
  }

  override destroy(): void {
    this.settle();
    this.clock.stop();
    super.destroy();
  }

  protected override build(done: () => void): void {
    const { nodes } = this;
    this.buttons = new ChoiceButtons(nodes);
    this.figures = new ShotFigures(nodes);
    nodes.onClick('left', () => this.clickLeft());
    nodes.onClick('mid', () => this.clickMiddle());
    nodes.onClick('mingrentang', () => this.clickMRT());
    nodes.onClick('right', () => this.clickRight());
    done();
  }

  /** There is nothing to choose. */
  private skip(onChosen: () => void): void {
    this.battle.blackBoard.chooseOpt = Choice.left;
    onChosen();
  }

  private present(open: NonNullable<BatttleQTE['open']>, draw: () => void): void {
    const { blackBoard, traits, data, view } = this.battle;
    this.settle();
    this.open = open;
    if (traits.live) view.viewer?.showQte(() => this.choose(Choice.left));
    else if (data.attType === MatchForm.timed) this.startCountdown();
    this.ui.active = true;
    draw();
    blackBoard.qteOpenFinish = true;
    if (blackBoard.auto) this.autoTaskId = this.nodes.later(AUTO_DELAY, () => this.autoChoose());
  }

  private startCountdown(): void {
    const { open, battle } = this;
    const countdown = this.nodes.part('countdown');
    const looksOn = isSecondPlayer(battle);
    countdown.root.active = true;
    countdown.root.get(InputBlocker)!.enabled = looksOn;
    for (const name of ['sprite_bg', 'label_tip']) countdown.setShown(name, looksOn);
    countdown.setText('label_time', '');
    this.clock.stopDisplay();
    const count = ({ data }: { data: { cd: number } }) => {
      if (this.open !== open) return;
      this.clock.display(data.cd, seconds => countdown.setText('label_time', seconds));
      this.clock.arm(data.cd, () => this.choose(Choice.left));
    };
    const action = battle.battleType === BattleType.team ? Actions.KFMatchBattleGetCD : Actions.MatchGetQteCd;
    // Asked again after a reconnect: for the partner, who can't tap, nothing else would end the choice.
    Network.Instance.safeSend(action, count, battle.blackBoard.frameNum);
  }

  /** The guest sees the goal of a penalty from the other side. */
  private isMirrored(): boolean {
    return this.open?.panelType === QteType.dianqiu && this.battle.isGuest;
  }

  private get skillState(): SkillState | undefined {
    return usersOptions(this.battle, decisionOf(this.battle))?.skillState;
  }

  private click(choice: Choice): void {
    if (this.open) this.battle.view.viewer?.userClickSkill();
    this.choose(choice);
  }

  private choose(choice: Choice): void {
    if (!this.open) return;
    this.battle.blackBoard.chooseOpt = choice;
    this.endChoose();
  }

  /** Nothing can choose any more. */
  private settle(): void {
    this.open = undefined;
    this.clock.disarm();
    if (this.autoTaskId !== undefined) core.scheduler.removeTask(this.autoTaskId);
    this.autoTaskId = undefined;
  }
}
