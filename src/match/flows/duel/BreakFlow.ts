import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { EquipSkill, LinkSkill, Skill } from '../../../names/match/skills';
import type { PlayerActor } from '../../actors/PlayerActor';
import { noteBreakDamage } from '../../turns/duels';
import { directionOf } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';
import { ballOut } from '../shared/ballOut';
import { type Cell, cellOf, Spin } from '../shared/kicks';
import { startTackles } from '../shared/tackles';
import { closeWonBreak } from '../shared/wonBreak';

/** A forward against his markers: he breaks through towards the goal, or is brought down. */
export class BreakFlow extends BaseFlow<boolean> {
  protected override readonly keepEndOnDestroy = true;
  private breaker!: PlayerActor;
  private frame!: Frame;

  protected override onInit(): void {
    this.breaker = this.board.ballOwner!;
    this.frame = this.board.passEvent!;
  }

  protected onPlay(recomputeDamage = false): void {
    const { frame } = this;
    this.playEquipSkill(EquipSkill.jydz, frame.equipSkills);
    if (this.checkIsHorizontalPass()) return this.workflow.playLine4HorizontalPassFlow(this.endFunction);
    if (recomputeDamage) this.showNewDuel();

    const helper = this.hasSkill(Skill.jjxt, frame.skills);
    const before = this.skillAt('beforeBreak', frame.skills);
    if (helper) this.playOpeningSkill(helper, () => this.playInteral());
    else if (before) this.workflow.playSkillFlow(before, () => this.playInteral());
    else this.playInteral();
  }

  /** The ball has come to him from another forward, whose duel the panel still shows. */
  private showNewDuel(): void {
    noteBreakDamage(this.battle, this.frame.pass);
    this.battle.view.qte.show();
  }

  private checkIsHorizontalPass(): boolean {
    const { pass } = this.frame;
    return !!pass && (pass.toPlayer !== this.breaker.data.id || !!pass.pass);
  }

  private playInteral(): void {
    if (!this.findLink(LinkSkill.hlfr)) return this.board.break_result ? this.win() : this.lose();
    const delay = this.findLink(LinkSkill.frzs) ? 2.6 : 0.9;
    this.workflow.playLinkSkillFlow(LinkSkill.hlfr, this.endFunction);
    this.wait(delay, () => this.playResist());
  }

  /** The cell so many columns towards the goal, and rows aside, from where he stands now. */
  private track(): (columns: number, rows?: number) => Cell {
    const [x, y] = cellOf(this.breaker);
    return (columns, rows = 0) => [x + this.breaker.forward * columns, y + rows];
  }

  private win(): void {
    const { breaker, frame } = this;
    const at = this.track();
    this.attack(breaker, frame);
    this.playResist();
    breaker.move(...at(2), { seconds: 0.75, anim: Anim.move1 }, () => {
      this.takeDamageAndStand();
      breaker.move(...at(3, -0.8), { seconds: 0.6, anim: Anim.break_through }, () =>
        closeWonBreak(this, breaker, frame),
      );
    });
  }

  private takeDamageAndStand(): void {
    const { breaker, board } = this;
    this.battle.view.qte.showDam();
    breaker.dam(board.break_def_dam);
    if (breaker.data.hp <= 0) {
      this.tips.handleBreakDie();
      breaker.data.hp = 1;
    }
    breaker.showDam(board.break_def_dam);
    this.wait(0.5, () => this.tips.triggerBreakDie());
  }

  private lose(): void {
    const { breaker } = this;
    const at = this.track();
    this.playResist();
    breaker.move(...at(2), { seconds: 0.6, anim: Anim.move1 }, () => {
      breaker.playAnim(Anim.fall_down_front, false);
      this.attack(breaker, this.frame);
      breaker.move(...at(3, -0.8), { seconds: 0.3, anim: Anim.break_through }, () =>
        this.fall(at(2.5, -0.3), at(5, -0.8)),
      );
    });
  }

  private fall(lies: Cell, ballStops: Cell): void {
    const { breaker, board, frame } = this;
    this.tips.handleBreakDam(breaker, board.break_def_dam);
    breaker.dam(board.break_def_dam);
    breaker.showDam(board.break_def_dam);
    this.battle.view.qte.showDam();
    if (!ballOut(this, breaker, frame))
      this.ball.shootted({ to: ballStops, seconds: 0.6, dir: directionOf(breaker), spin: Spin.rolling });
    const stayDown = () => {
      breaker.playAnim(Anim.fall_down2, false);
      this.wait(0.8, () => this.tips.triggerBreak());
      this.wait(1, () => this.finish());
    };
    breaker.move(...lies, { seconds: 0.8, anim: Anim.fall_down1, once: true, keepsFacing: true }, stayDown);
    this.breakLose(breaker, frame);
  }

  private playResist(): void {
    const { breaker, board } = this;
    startTackles(this, breaker, (marker, slot) =>
      marker.playResist(breaker, slot, this.frame.skills, () => {
        if (slot > 0) return;
        marker.dam(board.break_att_dam);
        marker.showDam(board.break_att_dam);
      }),
    );
  }
}
