import { openOwnCard } from '../../../common/growth/RoleCardHandle';
import { toast } from '../../../common/tips/toast';
import { BaseNode } from '../../../core/view/BaseNode';
import { setShown } from '../../../core/view/widgets';
import { Label } from '../../../engine/draw/text/Label';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { txtColor } from '../../../model/const/display/txtColor';
import { branchGuide } from '../../../model/guides';
import type { LineupEntry } from '../../../model/records/squad/FormationRecord';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { REPLACE_STEP } from '../../../names/guide/branchGuideIds';
import { MatchForm } from '../../../names/match/battle';
import { Booking } from '../../../names/squad/lineup';
import { MIDDLE_COLUMN, type Slot } from '../../../names/squad/member';
import { hide, showOrHide } from '../../../widgets/cards/pictures';
import type { EmbattleView } from '../EmbattleView';
import { showBooking, showForm, showStars } from '../parts';
import { EmbattlePosition } from './EmbattlePosition';
import { PropertyType, showLabels } from './slotLabels';

/** The user's side is blue, the opponent's red. */
export type Side = 'blue' | 'red';

const LAST_DEFENDING_LINE = 2;
const BEST_QUALITY = 6;
/** The portrait above the plate can be dragged, too. */
const PORTRAIT_HEIGHT = 76;
const PLAYER_PARTS = ['sprite_bg', 'sprite_tip', 'upgrade', 'stars', 'sprite_card', 'sprite_mask', 'sprite_status'];

/** The picture that says why a player is not at his best in a slot. */
function misfitOf({ rightLine, rightFoot, type, x }: LineupEntry): string | undefined {
  if (!rightLine) return `sprite_wrong_line${type}`;
  if (!rightFoot) return x > MIDDLE_COLUMN ? 'sprite_wrong_right' : 'sprite_wrong_left';
  return undefined;
}

/** One slot of the pitch, empty or with a player. It keeps its line and column, whoever is in it. */
export class EmbattleNode extends BaseNode implements Slot {
  readonly line: number;
  readonly x: number;
  data?: LineupEntry;
  private readonly plateHeight: number;

  constructor(
    private readonly embattle: EmbattleView,
    readonly ui: Node,
    readonly team: Side,
    { line, x }: Slot,
  ) {
    super('EmbattleNode');
    this.line = line;
    this.x = x;
    this.plateHeight = ui.height;
    ui.name = `${team}_${line}_${x}`;
    const canChange = team === 'blue' && !embattle.model.isPrediction;
    setShown(ui.find('role/btn_changrole'), canChange);
    if (!canChange) return;
    for (const path of ['add', 'role/btn_changrole']) this.onClick(ui.find(path), () => this.chooseSubstitute());
    this.onClick(ui.find('upgrade'), () => this.openCard());
  }

  /** Its place on the pitch. */
  get home(): PointData {
    const { att_position, att_role_position, def_position } = EmbattlePosition;
    const own = this.embattle.pitch.propertyType === PropertyType.Role ? att_role_position : att_position;
    return (this.team === 'red' ? def_position : own).get(`${this.line}_${this.x}`) ?? this.ui.position;
  }

  show(entry?: LineupEntry): void {
    this.data = entry;
    setShown(this.ui.find('add'), !entry);
    if (entry) this.showPlayer(entry);
    else for (const part of PLAYER_PARTS) hide(this.ui.find(part));
    this.setTagInfo();
  }

  /** Shows what the editor's view tells of him. */
  setTagInfo(): void {
    const { ui, plateHeight } = this;
    const view = this.embattle.pitch.propertyType;
    ui.active = this.isSeenIn(view);
    ui.height = plateHeight + (view === PropertyType.Role && this.data ? PORTRAIT_HEIGHT : 0);
    ui.setAnchor(0.5, plateHeight / 2 / ui.height);
    this.back();
    showLabels(this, view);
  }

  back(): void {
    this.moveTo(this.home);
  }

  /** To a place on the pitch, also while a tutorial has lifted it to another layer. */
  moveTo(place: PointData): void {
    this.ui.worldPosition = this.embattle.pitch.mid.toWorld(place);
  }

  chooseSubstitute(): void {
    const { model, changes } = this.embattle;
    if (model.isInMatch && this.data?.yellowCardNum === Booking.sentOff) toast('text00674');
    else changes.showChangeView(this);
  }

  private showPlayer(entry: LineupEntry): void {
    const { ui } = this;
    const { name, quality, star, yellowCardNum, canUpLv, mStatus } = entry;
    const { isLeague, isTeamBattle } = this.embattle.model;
    const nameNode = ui.find('label_name')!;
    this.setLabel(nameNode, name, `#${txtColor.getQualityColor(quality) ?? ColorAuto.White}`);
    nameNode.get(Label)!.outlineColor = `#${quality === BEST_QUALITY ? ColorAuto.outlineWhite : ColorAuto.outlineDark}`;

    showOrHide(this, ui.find('sprite_tip'), misfitOf(entry), GameModule.Embattle);
    this.setSpriteFrame(ui.find('sprite_bg'), `sprite_embattle_team_${this.team}`, GameModule.Embattle);
    setShown(ui.find('stars'), star > 0);
    showStars(ui.find('stars'), 'sprite_star', star);
    showBooking(this, ui.find('sprite_card'), yellowCardNum);
    setShown(ui.find('sprite_mask'), yellowCardNum === Booking.sentOff);
    showForm(this, ui.find('sprite_status'), isLeague ? mStatus : undefined);

    const canGrow = this.team === 'blue' && !isTeamBattle && !!canUpLv;
    setShown(ui.find('upgrade'), canGrow && User.Instance.isFuncOpen(FuncId.EmbattleUpgrade));
  }

  /** Portraits leave no room for the opponent; drills show only those who take part. */
  private isSeenIn(view: PropertyType): boolean {
    const { isOnlyFormation, data } = this.embattle.model;
    if (this.team === 'red') return view !== PropertyType.Role && !!this.data;
    if (!this.data || view === PropertyType.Role || isOnlyFormation) return true;
    const defends = this.line <= LAST_DEFENDING_LINE;
    return data.attType !== (defends ? MatchForm.untilGoal : MatchForm.attacks);
  }

  private openCard(): void {
    // His card would lie over the rest of that lesson.
    if (branchGuide.isCurrGuideSmallStepEqual(REPLACE_STEP)) return;
    if (this.data) openOwnCard(this.data.playerMemberId, () => this.embattle.refreshUI());
  }
}
