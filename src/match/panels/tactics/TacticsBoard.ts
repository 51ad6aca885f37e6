import { getText } from '../../../core/text/LanguageMgr';
import { pad2 } from '../../../core/util/texts/durationTexts';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { CoachEntry, TeamRecord } from '../../../model/records/match/MatchRecord';
import { GameModule } from '../../../names/GameModule';
import { BattleLine } from '../../../names/match/BattleConst';
import { HALF_TIME } from '../../../names/match/battle';
import { upTo } from '../../../names/upTo';
import type { PlayerActor } from '../../actors/PlayerActor';
import { percent, SIDES, type Side } from '../figures';
import { showTeamBadge, sideColors } from '../media';
import { PanelNodes } from '../PanelNodes';
import { countriesOf } from '../teams';

/** Where the dots of each line stand, from the keeper to the forwards. */
const LINE_X = { left: [-347, -249, -126, 71, 190], right: [348, 249, 126, -64, -187] };
const MIDDLE = { y: 6.7, slots: [8, 9] };
const CARDS = [undefined, 'yellow', 'red'];
const SEATS = 3;
const STARS = 5;

/** What the tactics panel shows of the match: teams and score, clock, line-ups, possession and coaches. */
export class TacticsBoard {
  constructor(
    private readonly nodes: PanelNodes,
    private readonly roleNode: Prefab,
  ) {}

  updateView(): void {
    const { data, blackBoard } = this.nodes.battle;
    this.nodes.setText('top/label_score', getText('text00363', blackBoard.scoreLeft, blackBoard.scoreRight));
    this.updateTeam('left', data.attTeam, getText('text00442', percent(data.attTeam.controlRate), data.attTurn));
    this.updateTeam('right', data.defTeam, getText('text00443', percent(data.defTeam.controlRate), data.defTurn));
    this.updateSandBox();
  }

  updateTime(time: number): void {
    const text = time >= HALF_TIME ? 'text00440' : 'text00441';
    this.nodes.setText('mid/info/label_time', getText(text, pad2(Math.floor(time / 60)), pad2(time % 60)));
  }

  updateSandBox(): void {
    const { field } = this.nodes.battle;
    this.nodes.get('mid/sandbox/points').destroyChildren();
    for (const side of SIDES) for (const player of field[side].values()) this.updateRole(side, player);
  }

  private updateTeam(side: Side, team: TeamRecord, possession: string): void {
    const { nodes } = this;
    nodes.setText(`top/${side}/label_name`, team.name);
    showTeamBadge(nodes.get(`top/${side}`), team.badge, countriesOf(nodes.battle)[side], { country: 1.25 });
    this.updateControl(side, team.controlRate, possession);
    for (const seat of upTo(SEATS)) {
      const coach = team.coaches?.find(({ type }) => type === seat);
      updateCoach(nodes.part(`mid/coach${side}/coach${seat}`), coach);
    }
  }

  private updateControl(side: Side, rate: number, text: string): void {
    const control = this.nodes.part('mid/control');
    control.setPicture(`sprite_bg_${side}`, `zhanshu/sprite_battle_zhanshu_bg_${this.colorOf(side)}`);
    control.get(`sprite_bg_${side}`).get(Sprite)!.fillRange = rate;
    control.setText(`${side}/label_info`, text);
  }

  private updateRole(side: Side, { data: { line, x, yellowCard } }: PlayerActor): void {
    const dot = new PanelNodes(this.roleNode.instantiate(), this.nodes.battle);
    const isCentral = line === BattleLine.goal_keeper || MIDDLE.slots.includes(x);
    const card = CARDS[yellowCard];
    dot.root.parent = this.nodes.get('mid/sandbox/points');
    dot.root.setPosition(LINE_X[side][line], isCentral ? MIDDLE.y : -220 + 26.5 * x);
    dot.setPicture('sprite_node', `zhanshu/sprite_battle_zhanshu_sandbox_point_${this.colorOf(side)}`);
    dot.setShown('sprite_card', !!card);
    if (card) dot.setPicture('sprite_card', `zhanshu/sprite_card_${card}`);
  }

  private colorOf(side: Side): string {
    return sideColors(this.nodes.battle.isGuest)[side];
  }
}

function updateCoach(seat: PanelNodes, coach: CoachEntry | undefined): void {
  seat.root.active = !!coach;
  if (!coach) return;
  const { quality, pic, sp, lv, star } = coach;
  seat.setPicture('sprite_bg', [`texture/bg/sprite_item_bg${quality}`, GameModule.Common]);
  seat.setPicture('sprite_head', [`sprite_portrait_head_${pic}`, GameModule.CoachRoleHead]);
  seat.setShown('sprite_tag', sp === 1);
  if (sp === 1) seat.setPicture('sprite_tag', [`textures/sprite_tag${quality}_${sp}`, GameModule.CoachCommon]);
  seat.setText('label_lv', getText('text00010', lv));
  for (const k of upTo(STARS)) seat.setShown(`stars/star${k}`, k <= star);
}
