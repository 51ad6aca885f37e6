import type { MainViewFuncRecord } from '../common/guide/records';
import type { CityView } from './city/CityView';

/** A scripted scene of a tutorial. While it runs it is the town's `stepGuide`, which it clears at its end. */
export interface TownStep {
  init(town: CityView): void;
  /** The user has walked into something of this name. */
  handleTrigger?(name: string): void;
}

/** The one-off scenes of the main guide. Each answers the guide by itself. */
export interface TownSpecial {
  play(command: MainViewFuncRecord): void;
  fixDoor(name: string): void;
  fixFanShop(): void;
  changeUserSpine(): void;
  speakerDialog(): void;
  popBattle(event: null, member?: unknown): void;
  getRole1(): void;
  getRole2(): void;
  showHand(): void;
  destroy?(): void;
}

/** What the tutorials play in the town. */
export interface TownScripts {
  /** By the number under which a guide asks for them. */
  steps: Readonly<Partial<Record<number, new () => TownStep>>>;
  /** Both are made once for each town, when all its parts are there, and end with it. */
  createSpecial(town: CityView): TownSpecial;
  createBranchSpecial(town: CityView): { destroy?(): void };
}

/** What the town asks of the layer above it, whose code is loaded together with the town's. */
export const townSlots: { scripts?: TownScripts } = {};
