import type { Frame } from '../../../model/records/match/Frame';
import type { SkillEntry } from '../../../model/records/match/SkillEntry';
import { MusicRes } from '../../../names/MusicRes';
import { AttSide, BattleStep, BattleTeam, RefereeType, SkillType } from '../../../names/match/BattleConst';
import { Skill, VedioSkill } from '../../../names/match/skills';
import { halfPortrait, type PicturePath } from '../../../widgets/cards/playerPictures';
import { BattleUtils } from '../../rules/BattleUtils';
import type { AttackCount } from '../../turns/BattleTurn';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { playSound } from '../media';

/** Seconds of the match clock for which each picture of a call stands. */
const BEAT = 2;
const SENT_OFF = 2;
const APPEAL_GRANTED = 1;

/** `result` of a decision. */
const Ruling = { penalty: [1, 4], card: 3 };

const callPicture = (name: string): string => `referee/sprite_battle_referee_${name}`;

/** The referee's calls. When one is over, he hands the round to the step that follows from it. */
export class BattleReferee extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_referee', layer: 'layer2' };

  /** Without a type he rules on a foul. Only the review of a goal calls back. */
  show(onEnd?: (() => void) | null, type?: RefereeType | null, decision?: SkillEntry | null): void {
    this.begin();
    playSound(MusicRes.MatchStart);
    if (type === RefereeType.yuewei) this.callOffside();
    else if (type === RefereeType.renyiqiu) this.call('renyiqiu', () => this.handOver(BattleStep.renyiqiu));
    else if (type === RefereeType.jiaoqiu) this.call('jiaoqiu', () => this.handOver(BattleStep.jiaoqiu));
    else if (type === RefereeType.jinqiuShensu) this.call('var', () => this.reviewGoal(decision, onEnd));
    else this.ruleOnFoul(decision ?? this.ballOwnersSkill());
  }

  /** A skill has fouled. */
  showCard(decision: SkillEntry): void {
    const [player, cards] = this.carded(decision);
    this.begin();
    if (this.activeSkillOf(decision.id)?.action === Skill.eytx) this.say('eyzr', 'sprite_skill_dialog');
    if (cards === SENT_OFF && player?.data.yellowCard === 0)
      return this.nodes.wait(0.1, () => this.checkRedCard(decision));
    if (player) player.data.yellowCard = cards;
    this.call('huangpai', () => this.checkRedCard(decision));
  }

  /** A skill has won a penalty. */
  showDianqiu(decision: SkillEntry): void {
    const penalty = () => this.handOver(BattleStep.dianqiu);
    this.begin();
    playSound(MusicRes.MatchStart);
    this.say('deffangui');
    this.rule('dianqiu', decision, decision.shensuResult == null ? () => this.nodes.wait(BEAT, penalty) : penalty);
  }

  private begin(): void {
    this.ui.active = true;
    this.nodes.hide('sprite_result', 'sprite_dialog', 'sprite_skill_dialog', 'sprite_shensu');
  }

  private callOffside(): void {
    this.nodes.wait(0.5, () => this.battle.guide.trigger.handleNumber4());
    this.call('yuewei', () => this.endAttack('frame'));
  }

  /** The decision's `id` is the coach who has asked for it. */
  private reviewGoal(decision: SkillEntry | null | undefined, onEnd?: (() => void) | null): void {
    const { battle } = this;
    const isGranted = decision?.shensuResult === APPEAL_GRANTED;
    if (decision && isGranted) {
      battle.blackBoard[BattleUtils.coachIsLeftTeam(decision.id, battle) ? 'scoreRight' : 'scoreLeft'] -= 1;
      battle.view.battleInfo.updateView();
    }
    this.call(isGranted ? 'jinqiuwuxiao' : 'shensushibai', () => {
      this.hide();
      onEnd?.();
    });
  }

  private ruleOnFoul(decision: SkillEntry | undefined): void {
    if (decision && Ruling.penalty.includes(decision.result ?? 0))
      return this.rule('dianqiu', decision, () => this.handOver(BattleStep.dianqiu));
    if (decision?.result !== Ruling.card) return this.call('bufangui', () => this.endFoul());
    const [player, cards] = this.carded(decision);
    const attackers = this.battle.blackBoard.attSide === AttSide.left ? BattleTeam.left : BattleTeam.right;
    if (player) player.data.yellowCard = cards;
    this.say(player?.team === attackers ? 'attfangui' : 'deffangui');
    this.rule('huangpai', decision, () => this.checkRedCard(decision));
  }

  /** Shows a ruling, hears the appeal against it if there is one, and goes on with `upheld` when it stands. */
  private rule(name: string, decision: SkillEntry, upheld: () => void): void {
    if (decision.shensuResult == null) return this.call(name, upheld);
    const { blackBoard } = this.battle;
    const shot = blackBoard.shootResult;
    const uphold = () => {
      blackBoard.shootResult = shot;
      upheld();
    };
    const verdict = () => {
      this.nodes.hide('sprite_shensu', 'sprite_dialog');
      if (decision.shensuResult === APPEAL_GRANTED) this.call('quxiaopanfa', () => this.endAttack('round'));
      else this.call('weichipanfa', uphold);
    };
    blackBoard.shootResult = undefined;
    this.call(name, () => this.hearAppeal(shot, verdict));
  }

  private hearAppeal(shot: Frame | undefined, verdict: () => void): void {
    const appeals = (id: number, action: string) => this.activeSkillOf(id)?.action === action;
    const player = shot?.skills.find(({ id }) => appeals(id, Skill.sycp) || appeals(id, Skill.ldzss));
    const video = shot?.videoSkills.find(({ action }) => action === VedioSkill.ldzss);
    const plead = (isPressing: boolean) => {
      if (isPressing) this.nodes.hide('sprite_dialog');
      else this.say('bieluanchui');
      this.call(isPressing ? 'shiyacaipan' : 'ldzss', verdict);
    };
    if (player) return this.battle.view.skillView.showSingle(player, () => plead(appeals(player.id, Skill.sycp)));
    if (!video) return verdict();
    this.nodes.hide('sprite_dialog');
    this.nodes.show('sprite_shensu');
    this.display(halfPortrait(video.pic ?? ''), verdict);
  }

  private checkRedCard(decision: SkillEntry): void {
    const [player, cards] = this.carded(decision);
    const goOn = () => {
      this.nodes.hide('sprite_skill_dialog');
      this.endFoul();
    };
    if (cards !== SENT_OFF || !player) return goOn();
    this.battle.blackBoard.redCard = true;
    this.battle.blackBoard.redCardRole = player;
    this.call('hongpai', goOn);
  }

  private endFoul(): void {
    this.nodes.wait(BEAT, () => {
      this.battle.blackBoard.shootResult = undefined;
      this.endAttack('frame');
    });
  }

  private endAttack(count: AttackCount): void {
    this.hide();
    this.battle.turnManager.endAttack(count);
  }

  private handOver(step: BattleStep): void {
    this.hide();
    this.battle.turnManager.currTurn?.changeStep(step);
  }

  /** Shows one picture of the referee for a beat. */
  private call(name: string, next: () => void): void {
    this.display(callPicture(name), next);
  }

  private display(picture: string | PicturePath, next: () => void): void {
    this.nodes.show('sprite_result');
    this.nodes.setPicture('sprite_result', picture);
    this.nodes.wait(BEAT, next);
  }

  private say(name: string, bubble = 'sprite_dialog'): void {
    this.nodes.show(bubble);
    this.nodes.setPicture(bubble, callPicture(name));
  }

  /** Who gets the card, and how many he has with it. */
  private carded({ yellowCard }: SkillEntry) {
    const [id, cards] = yellowCard?.[0] ?? [];
    return [id === undefined ? undefined : this.battle.field.getActor(id), cards ?? 0] as const;
  }

  private activeSkillOf(playerId: number) {
    return this.battle.field.getActor(playerId)?.skillMap.get(SkillType.active);
  }

  private ballOwnersSkill(): SkillEntry | undefined {
    const { ballOwner, shootResult } = this.battle.blackBoard;
    const owner = ballOwner?.data.id;
    return shootResult?.skills.find(({ id, skillId }) => id === owner && skillId === this.activeSkillOf(id)?.id);
  }
}
