import { Emitter } from '../scene/Emitter';

/** The page as a whole: it is hidden when the player looks elsewhere, and it hears the keyboard. */
export const app = new Emitter<{ hide: []; show: []; keyDown: [key: string] }>();
