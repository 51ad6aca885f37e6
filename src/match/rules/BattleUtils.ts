import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import type { Frame, PlayerEntry } from '../../model/records/match/Frame';
import { AttSide, Buff } from '../../names/match/BattleConst';
import { PitchGrid } from '../../names/match/pitch';
import type { BattleEngine } from '../BattleEngine';
import { FrameLookups } from './FrameLookups';

/** Where the markers of an attacker stand, from a point just ahead of him, while the left side attacks. */
const MARKER_OFFSETS = [
  [80.65, 15.26],
  [107.62, -48.31],
  [108.76, 59.81],
  [133.85, 5.75],
  [66.28, 91.61],
  [168, 39],
] as const;

/** The grid of the pitch, and what steps and flows read from frames. "World" is the pitch in pixels, from its centre. */
export class BattleUtils extends FrameLookups {
  static readonly node_width = PitchGrid.cell;
  static readonly node_height = PitchGrid.cell;
  static readonly origin_x = PitchGrid.originX;
  static readonly origin_y = PitchGrid.originY;
  static readonly row = PitchGrid.rows;
  static readonly col = PitchGrid.columns;

  /** The row comes first. Both may be fractions, and may lie outside the pitch. */
  static converLogicPos2WorldPos(row: number, column: number): PointData {
    return {
      x: BattleUtils.origin_x + BattleUtils.node_width * column,
      y: BattleUtils.origin_y + BattleUtils.node_height * row,
    };
  }

  /** The column of a point. */
  static converWorldPosX2LogicX(position: PointData): number {
    return (position.x - BattleUtils.origin_x) / BattleUtils.node_width;
  }

  /** The row of a point. */
  static converWorldPosY2LogicY(position: PointData): number {
    return (position.y - BattleUtils.origin_y) / BattleUtils.node_height;
  }

  /** Where an attacker's marker of that index stands. */
  static getDefPos(position: PointData, index: number, attSide: AttSide | undefined): PointData {
    const [x, y] = MARKER_OFFSETS[index] ?? [0, 0];
    return { x: position.x + (attSide === AttSide.left ? x : -x), y: position.y + y };
  }

  /** Turns a node towards another. */
  static lookAtX(node: Node, target: Node): void {
    const [from, to] = [node.worldPosition, target.worldPosition];
    node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  /** Gives the players what the opening of a round says of them: hit points, markers and buffs. */
  static setRoundData(frame: Frame, battle: BattleEngine): void {
    const entries = [...(frame.attPlayers ?? []), ...(frame.defPlayers ?? [])];
    for (const entry of entries) {
      const actor = battle.field.getActor(entry.id);
      actor?.data.setData(entry);
      actor?.refreshHud();
      for (const id of entry.resists ?? []) {
        const marker = battle.field.getActor(id);
        if (marker) actor?.addResistsNoSort(marker);
      }
    }
    BattleUtils.handleBuff(entries, battle);
  }

  static setPlayerPos = BattleUtils.setRoundData;

  /** One entry after the other. A stun is named by the one who deals it; the victim's own entry, if it comes later, decides. */
  static handleBuff(entries: PlayerEntry[], battle: BattleEngine): void {
    const { field } = battle;
    for (const { id, buff, xuanyun } of entries) {
      field.getActor(id)?.handleBuff(buff ?? []);
      if (xuanyun?.length) field.getActor(xuanyun[0])?.addBuff(Buff.xuanyun);
    }
  }

  static coachIsLeftTeam(coachId: number, battle: BattleEngine): boolean {
    return battle.data.attTeam.coaches?.some(({ id }) => id === coachId) ?? false;
  }
}
