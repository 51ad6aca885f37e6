import type { ActivityId as Id } from '../../names/activities/ActivityId';
import type { GameModule } from '../../names/GameModule';
import { view } from '../goto/openers';

/** A way into an activity. */
export interface Way {
  icon: string;
  /** In place of the activity's window. */
  opens?: () => unknown;
  /** Activities that light its red dot besides its own. */
  litBy?: readonly Id[];
}

/** All that the client knows of an activity before its window opens. */
export interface ActivityEntry {
  id: Id;
  /** Its window. One that is reached from other windows alone may leave it out. */
  opens?: { (): unknown; path: string; module: GameModule };
  /** What is fetched as soon as it runs, where that isn't the module of its window. */
  ahead?: GameModule | false;
  /** It takes the next free place around the town. `icon` is a picture of `texture/func`. */
  slot?: Way;
  /** It has a node of its own in the HUD's prefab. */
  button?: string;
  /** A banner in the list of activities. `icon` is a picture of that list. */
  list?: Way;
  /** A banner in its festival's list. `icon` is a picture of its window's module, or of `iconsOf`. */
  festival?: Way & { iconsOf?: GameModule };
  /** Its red dot also lights the town's tab. */
  lightsTown?: true;
}

/** Tells the window which activity it was opened for, though it may not ask. */
export const byId = (path: string, module: GameModule, id: Id) => view(path, module, id);
