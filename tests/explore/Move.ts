import type { PointData } from '../../src/engine/pixi';
import type { Node } from '../../src/engine/scene/Node';
import type { Game } from '../play/harness/Game';

/** What a move is made with. */
export interface Hand {
  game: Game;
  /** The account that is played. */
  user: string;
  /** A point of the screen at which a finger reaches the move's node. */
  spot: PointData;
  random(): number;
}

/** One thing that a player can do with a node. */
export interface Move {
  /** For the report, and to tell the moves of one node apart: "tap", "walk left". */
  name: string;
  /**
   * `once`: worth a try, and another one when all else has had its own. `often`: leads somewhere else each time.
   * `out`: leaves the screen, so it waits until the screen has been tried.
   */
  kind: 'once' | 'often' | 'out';
  make(hand: Hand, node: Node): Promise<void> | void;
}

/** A plain tap. */
export const tap = (kind: Move['kind']): Move => ({
  name: 'tap',
  kind,
  make: ({ game, spot }) => game.finger.tap(spot),
});
