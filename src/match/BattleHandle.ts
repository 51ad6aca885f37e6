import { BattleHandleType, BattleTeam } from '../names/match/BattleConst';
import type { BattleEngine } from './BattleEngine';

type Handler = (battle: BattleEngine) => void;

/** The player on the ball and the keeper who faces him show their strength. */
const QteOpenHandle: Handler = ({ blackBoard: { ballOwner }, field }) => {
  ballOwner?.showAgainstInfo();
  (ballOwner?.team === BattleTeam.left ? field.rightGoalKeeper : field.leftGoalKeeper)?.showAgainstInfo();
};

/** The player on the ball shows what the chosen option adds. */
const QteEndHandle: Handler = ({ blackBoard }) => blackBoard.ballOwner?.showAgainstInfoOptAdd();

const HANDLERS: Record<BattleHandleType, Handler> = {
  [BattleHandleType.onOpenQte]: QteOpenHandle,
  [BattleHandleType.onOpenQteEnd]: QteEndHandle,
};

/** What the pitch does when the choice panel opens and closes. */
export class BattleHandle {
  constructor(private readonly battle: BattleEngine) {}

  excute(type: BattleHandleType): void {
    HANDLERS[type](this.battle);
  }
}
