import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { BattleTeam } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';

/** One of the two layers of a goal, between which players and the ball are drawn. */
export abstract class GoalPart {
  battle!: BattleEngine;
  team!: BattleTeam;
  node!: Node;
  private offsetY = 0;

  protected abstract load(onReady: () => void): void;

  init(battle: BattleEngine, team: BattleTeam, onReady: () => void): void {
    this.battle = battle;
    this.team = team;
    this.load(onReady);
  }

  getY(): number {
    return this.node.y + this.offsetY;
  }

  setOffsetY(offset: number): void {
    this.offsetY = offset;
  }

  setSiblingIndex(index: number): void {
    this.node.siblingIndex = index;
  }

  destroy(): void {
    this.node?.destroy();
  }

  /** `place` is that of the right goal. */
  protected stand(node: Node, place: PointData): void {
    const side = this.team === BattleTeam.left ? -1 : 1;
    node.setPosition(place.x * side, place.y);
    node.scaleX = side;
    this.node = node;
    this.battle.addChildByPath(node, 'actors');
  }
}
