/*
 * Joins the parts of a footballer into one object and keeps what they share: his record, his node,
 * his state, the ball and his markers. On `init` the record becomes `ActorData` and the skills are
 * set up, then a figure is fetched from the role pool, placed, and given its components. Most
 * calls from outside go straight to a part through the function fields. Taking the ball hangs its
 * node below his and makes him the owner on the battle's blackboard.
 */
import { Logger } from '../../core/log/Logger';
import type { ColorValue } from '../../engine/prefab/ComponentSettings';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { AttSide, BattleComponent, BattleLine, BattleTeam, PassType, PlayerState } from '../../names/match/BattleConst';
import { ActorData } from './ActorData';
import { ActorStatus } from './ActorStatus';
import { AgainstComponent } from './components/AgainstComponent';
import { AnimComponent } from './components/AnimComponent';
import { HudComponent } from './components/HudComponent';
import type { FootBallActor } from './FootBallActor';
import { PlayerFigure } from './PlayerFigure';
import { PlayerBuffs } from './player/PlayerBuffs';
import { PlayerDuels } from './player/PlayerDuels';
import { PlayerFace } from './player/PlayerFace';
import { PlayerHealth } from './player/PlayerHealth';
import { PlayerPlacement } from './player/PlayerPlacement';
import { PlayerRuns } from './player/PlayerRuns';
import { PlayerSkills } from './player/PlayerSkills';

/** How far before his feet a player keeps the ball. */
const BALL_AHEAD = 30;

/** One footballer on the pitch. The work is done by the parts; what steps, flows and skills may ask of them is listed here. */
export class PlayerActor extends PlayerFigure {
  /**
   * Set once all components are ready; nothing that shows over his head may be asked for earlier.
   */
  hud!: HudComponent;
  state = PlayerState.none;
  /** Those who mark him, by their slots. */
  resists: PlayerActor[] = [];
  readonly status = new ActorStatus();

  /**
   * Field initialisers run from top to bottom, so each part has to stand before the fields that
   * take its functions. The parts are built before `init`, with no battle, record or node to read
   * yet.
   */
  private readonly placement = new PlayerPlacement(this);
  /**
   * The function is handed over without its part and is then called on the player. It has to carry
   * its own `this`, as an arrow function field does.
   */
  readonly initPosition = this.placement.initPosition;
  readonly changeLine = this.placement.changeLine;
  readonly moveOriPos = this.placement.moveOriPos;
  readonly dianqiu = this.placement.dianqiu;
  readonly renyiqiu = this.placement.renyiqiu;
  readonly dianqiuDazhan = this.placement.dianqiuDazhan;

  private readonly runs = new PlayerRuns(this);
  readonly moveForward = this.runs.moveForward;
  readonly moveBack = this.runs.moveBack;
  readonly moveBreak = this.runs.moveBreak;
  readonly moveIntercept = this.runs.moveIntercept;
  readonly moveTargetDefPos = this.runs.moveTargetDefPos;
  readonly moveKuaisufanji = this.runs.moveKuaisufanji;

  private readonly duels = new PlayerDuels(this);
  readonly playLine3Break = this.duels.playLine3Break;
  readonly playLine2Resist = this.duels.playLine2Resist;
  readonly playResist = this.duels.playResist;
  readonly playKnockback = this.duels.playKnockback;
  readonly playFallDown = this.duels.playFallDown;
  readonly playDefend4 = this.duels.playDefend4;

  private readonly health = new PlayerHealth(this);
  readonly dam = this.health.dam;
  readonly showDam = this.health.showDam;
  readonly recover = this.health.recover;
  readonly showRecover = this.health.showRecover;
  readonly addExtraHp = this.health.addExtraHp;
  readonly setDeadCallback = this.health.setDeadCallback;
  readonly excuteDeadCallback = this.health.excuteDeadCallback;

  private readonly skills = new PlayerSkills(this);
  readonly skillMap = this.skills.skillMap;
  readonly isPlaySkill = this.skills.isPlaySkill;
  readonly checkPlayNumberSkill = this.skills.checkPlayNumberSkill;
  readonly checkPassEquipSkill = this.skills.checkPassEquipSkill;
  readonly excuteActiveSkill = this.skills.excuteActiveSkill;
  readonly excuteNumberSkill = this.skills.excuteNumberSkill;
  readonly activeSkillWin = this.skills.activeSkillWin;
  readonly activeSkillLose = this.skills.activeSkillLose;
  readonly activeSkillFly = this.skills.activeSkillFly;
  readonly activeSkillBorder = this.skills.activeSkillBorder;
  readonly activeSkillPassShoot = this.skills.activeSkillPassShoot;
  readonly playEqupSkill = this.skills.playEqupSkill;
  readonly playVedioSkill = this.skills.playVedioSkill;
  readonly playSkinSkill = this.skills.playSkinSkill;
  readonly playMRTSkill = this.skills.playMRTSkill;

  private readonly buffs = new PlayerBuffs(this);
  /**
   * The reference is taken once, at construction. `letGo` reads it, so the part has to change this
   * list in place rather than put a new one in its stead.
   */
  readonly buffList = this.buffs.buffList;
  readonly handleBuff = this.buffs.handleBuff;
  readonly addBuff = this.buffs.addBuff;
  readonly getBuff = this.buffs.getBuff;
  readonly removeBuff = this.buffs.removeBuff;
  readonly clearBuff = this.buffs.clearBuff;

  private readonly face = new PlayerFace(this);
  readonly playEmoji = this.face.playEmoji;
  readonly playKeeperEmoji = this.face.playKeeperEmoji;

  private get isKeeper(): boolean {
    // Asked afresh on each use, because `ActorData.changeLine` can give him another line during
    // the match.
    return this.data.line === BattleLine.goal_keeper;
  }

  /**
   * Keepers and forwards get this component while they are set up, others at the first
   * `showAgainstInfo`. Until then it is undefined, and the updating and hiding methods below do
   * nothing.
   */
  private get against(): AgainstComponent | undefined {
    return this.getBattleComponent(BattleComponent.against);
  }

  isUserTeam(): boolean {
    // The user's side depends on the battle: right when he is its guest, left otherwise.
    return this.team === (this.battle.isGuest ? BattleTeam.right : BattleTeam.left);
  }

  isGroundBall(): boolean {
    // Goes by the pass type on the blackboard, not by the height of the ball.
    return this.battle.blackBoard.passType === PassType.floor;
  }

  setPlayerState(state: PlayerState): void {
    this.state = state;
  }

  /** He takes orders again, unless a buff still holds him. */
  letGo(): void {
    // With two buffs of which one holds, he becomes controlled; with none that holds, or no buffs,
    // he is free.
    this.setPlayerState(this.buffList.some(({ holds }) => holds) ? PlayerState.controlled : PlayerState.none);
  }

  changeRound(): void {
    this.placement.changeRound();
    this.skills.changeRound();
    this.buffs.changeRound();
  }

  outScreen(): void {
    this.placement.outScreen();
  }

  changeTimeScale(): void {
    this.anim.changeTimeScale();
    this.face.changeTimeScale();
  }

  /** Puts his side's kit on him again. */
  resetNode(): void {
    this.battle.rolePool.reset(this.node, this.data.cloth, this.isKeeper);
  }

  destroy(): void {
    this.checkTaskId();
    this.clearBuff();
    this.face.destroy();
    // A player whose figure has not arrived yet has nothing to give back to the pool.
    if (!this.node) return;
    // The ball's node may hang below his. It has to move out before his node returns to the pool,
    // or it would go along; it keeps its place on the screen.
    if (this.ball?.isAtFeetOf(this)) this.ball.resetParent2();
    this.battle.rolePool.return(this.node);
  }

  // --- The ball and his markers ---

  /** The ball lies ahead of him in the direction of the attack. */
  getBall(ball: FootBallActor, ahead = BALL_AHEAD): void {
    // With the usual 30 the offset is 30 when the left side attacks and -30 when the right side
    // does. The attacking side decides, not his own team.
    this.getBall2(ball, this.battle.blackBoard.attSide === AttSide.left ? ahead : -ahead);
  }

  getBall2(ball: FootBallActor, offsetX: number): void {
    const holder = this.node.find('ball')!;
    // Sets the height to 0 as well, which undoes a lift by `setHigh`, since that moves this same
    // child.
    holder.setPosition(offsetX, 0);
    this.ball = ball;
    this.battle.blackBoard.ballOwner = this;
    ball.node.parent = holder;
    // Puts the ball at 0, 0 within the holder, so it comes to lie exactly `offsetX` from his feet.
    // The parent has to be set before, as the position is relative to it.
    ball.setOwner(this);
    // Stands last so that the check finds him as the owner, with the ball already at his feet.
    this.checkPassEquipSkill();
  }

  /** Markers then stand in the order of their rows, the farthest first. */
  addResists(marker: PlayerActor): void {
    this.addMarker(marker);
    // Rows 1, 3 and 2 become 3, 2 and 1. Markers of the same row keep the order in which they were
    // added.
    this.resists.sort((a, b) => b.data.x - a.data.x);
  }

  /** The marker leaves whomever he has marked so far. */
  addResistsNoSort(marker: PlayerActor): void {
    const { left, right } = this.battle.field;
    // A marker of the left team can only stand in lists of the right team, and the other way
    // round. This player's own list is filtered too, so a marker he already has moves to the end
    // instead of standing twice. Each list is replaced by a new array, and one fetched earlier
    // does not change.
    for (const other of (marker.team === BattleTeam.left ? right : left).values())
      other.resists = other.resists.filter(each => each !== marker);
    this.addMarker(marker);
  }

  hasResistor(id: number): boolean {
    // Compares the ids of the records, so the marker's actor itself is not needed.
    return this.resists.some(({ data }) => data.id === id);
  }

  // --- What shows over him ---

  refreshHud(): void {
    this.hud.updateHpRatio();
  }

  showFakeDam(value: number): void {
    this.hud.playFakeDam(value);
  }

  showFly(text: string, color: ColorValue): void {
    this.hud.playFly(text, color);
  }

  showAgainstInfo(): void {
    if (this.against) this.against.show();
    else this.addBattleComponent(BattleComponent.against, AgainstComponent, () => this.against?.show());
  }

  updateAgainstInfoWithHp(): void {
    this.against?.updateHp();
  }

  showAgainstInfoOptAdd(): void {
    this.against?.showOptDamAdd();
  }

  hideAgainstInfo(): void {
    this.against?.hide();
  }

  // --- Coming onto the pitch ---

  protected override initData(record: MemberRecord): void {
    // The record has to be in place before the skills are set up, and before `getNode`, which
    // reads the name, skin and kit from it.
    this.data = new ActorData(record);
    this.skills.initSkill();
  }

  protected getNode(onNode: () => void, loadNow: boolean): void {
    const { name, id, pic, avatar, cloth } = this.data;
    // Picture 12 with avatar 3 gives the skin 12_3; without an avatar it is just 12.
    const skin = avatar ? `${pic}_${avatar}` : pic;
    Logger.info('[battle] actor get node name:{} skin:{} id:{}', name, skin, id);
    this.battle.rolePool.get(skin, cloth, this.isKeeper, loadNow, node => {
      Logger.info('[battle] actor get node finish name:{} id:{}', name, id);
      // Node and body are set before he is placed and before `onNode`, which starts the components
      // that work on them.
      this.node = node;
      this.body = node.find('body')!;
      node.name = `${name}_${id}`;
      this.battle.addChildByPath(node, 'actors');
      this.initPosition();
      onNode();
    });
  }

  protected onInit(): void {
    this.addInitComponent(BattleComponent.animation, AnimComponent);
    this.addInitComponent(BattleComponent.hud, HudComponent);
    if (this.isKeeper || this.data.line === BattleLine.foward)
      this.addInitComponent(BattleComponent.against, AgainstComponent);
    // Possible only here, not in the constructor, because it looks up a child of the node.
    this.status.init(this, this.battle);
    this.lookAtForward();
  }

  protected onInitAllComponentFinish(): void {
    // Runs after the last component has reported and just before `BaseActor` sets him idle and
    // announces him, so users of a ready player can rely on both fields.
    this.anim = this.getBattleComponent(BattleComponent.animation)!;
    this.hud = this.getBattleComponent(BattleComponent.hud)!;
  }

  private addMarker(marker: PlayerActor): void {
    Logger.info('[battle] {} 添加防守 {}', this.data.name, marker.data.name);
    this.resists.push(marker);
  }
}
