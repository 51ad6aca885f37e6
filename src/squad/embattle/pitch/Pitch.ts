import { setShown } from '../../../core/view/widgets';
import type { PointData } from '../../../engine/pixi';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameConst } from '../../../model/const/GameConst';
import { triggerGuide, triggerStepAt } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import type { LineupEntry } from '../../../model/records/squad/FormationRecord';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { BattleType } from '../../../names/match/battle';
import type { Slot } from '../../../names/squad/member';
import type { EmbattleView } from '../EmbattleView';
import { fixedSlotsOf } from '../rules';
import { EmbattleNode, type Side } from './EmbattleNode';
import { PlayerDrag } from './PlayerDrag';
import { PropertyType } from './slotLabels';

/** The views in the order in which their button steps through them, with its icons. */
const VIEWS = [
  [PropertyType.Health, 'sprite_health'],
  [PropertyType.Skill, 'sprite_skill'],
  [PropertyType.Property, 'sprite_property'],
  [PropertyType.Role, 'sprite_role'],
  [PropertyType.SkillVideo, 'sprite_skillVideo'],
] as const;
const ROLE_INDEX = VIEWS.findIndex(([view]) => view === PropertyType.Role);

const GOOD_FORM = 4;
const ATTACK = 4;
const GUIDE_DELAY = 0.1;

const entryAt = (members: LineupEntry[], slot: Slot) =>
  members.find(({ line, x }) => line === slot.line && x === slot.x);

/** The slots of both sides, and the view that decides what they tell. */
export class Pitch {
  readonly mid: Node;
  team_user: EmbattleNode[] = [];
  private team_enemy: EmbattleNode[] = [];
  private readonly drag: PlayerDrag;
  private propertyGroupIndex = 0;
  private hasShownGoodForm = false;

  constructor(
    private readonly editor: EmbattleView,
    private readonly slotPrefab: Prefab,
  ) {
    this.mid = editor.ui.find('mid')!;
    this.drag = new PlayerDrag(editor);
  }

  get propertyType(): PropertyType {
    return VIEWS[this.propertyGroupIndex][0];
  }

  /** Makes all slots anew. */
  show(): void {
    const { own, opponent } = this.editor.model;
    this.clearNodes();
    this.chooseView(this.viewOnShow());

    const fixed = fixedSlotsOf(own);
    this.team_enemy = opponent?.members.map(slot => this.makeNode('red', slot)) ?? [];
    this.team_user = (fixed ?? own.members).map(slot => this.makeNode('blue', slot));
    for (const node of this.team_user) this.drag.watch(node);
    this.showPlayers();

    for (const { line, ui } of fixed ? this.team_user : [])
      if (line === ATTACK) this.pointOut(Events.Event_Guide_Trigger_EmbattleUpdateLine4, ui);
    if (opponent) this.teachForm();
  }

  /** Shows in each slot who stands there now. */
  showPlayers(): void {
    const { own, opponent } = this.editor.model;
    for (const node of this.team_user) node.show(entryAt(own.members, node));
    for (const node of this.team_enemy) node.show(entryAt(opponent?.members ?? [], node));
  }

  nextView(): void {
    this.chooseView((this.propertyGroupIndex + 1) % VIEWS.length);
    for (const node of [...this.team_user, ...this.team_enemy]) node.setTagInfo();
  }

  /** Where a slot of the user's side is in the world. */
  getNodePos(line: number, x: number): PointData | undefined {
    const place = this.team_user.find(node => node.line === line && node.x === x)?.ui.worldPosition;
    return place && { x: place.x, y: place.y };
  }

  /** The nodes go with the screen. */
  destroy(): void {
    for (const node of [...this.team_user, ...this.team_enemy]) node.destroy();
  }

  private clearNodes(): void {
    this.destroy();
    for (const node of [...this.team_user, ...this.team_enemy]) node.ui.destroy();
  }

  private makeNode(team: Side, slot: Slot): EmbattleNode {
    return new EmbattleNode(this.editor, this.mid.addChild(this.slotPrefab.instantiate()), team, slot);
  }

  /** The campaign and the squad's own formation begin with portraits; elsewhere the view stays. */
  private viewOnShow(): number {
    const { data, isInMatch, autoPlayed } = this.editor.model;
    if (branchGuide.isCurrGuideEqual(GameConst.guide_branch_jingjichang)) return 0;
    const stays = (data.battleType && data.battleType !== BattleType.Fuben) || isInMatch || autoPlayed;
    return stays ? this.propertyGroupIndex : ROLE_INDEX;
  }

  private chooseView(index: number): void {
    const button = this.editor.ui.find('bot/menu/btn_propertyGroup');
    this.propertyGroupIndex = index;
    for (const [view, icon] of VIEWS) setShown(button?.find(icon), view === this.propertyType);
  }

  /** The lesson on form points at the first opponent who has a good day. Without one it waits for another match. */
  private teachForm(): void {
    if (User.Instance.dlcVersion !== 1 || !this.editor.model.isLeague || this.hasShownGoodForm) return;
    const fit = this.team_enemy.find(({ data }) => data?.mStatus === GOOD_FORM);
    if (!fit) return;
    this.hasShownGoodForm = true;
    this.pointOut(Events.Event_Guide_Trigger_PlayerState_Good, fit.ui.find('sprite_status')!);
    if (!branchGuide.checkGuideDown(GameConst.guide_branch_playerState))
      triggerGuide(Events.Event_Guide_Trigger_PlayerState_trigger);
  }

  private pointOut(event: string, ui: Node): void {
    this.editor.delay(GUIDE_DELAY, () => ui.isValid && triggerStepAt(event, ui));
  }
}
