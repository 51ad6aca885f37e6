import { closing } from './closing';
import { opening } from './opening';
import { chain } from './parts';

/** The tutorial that begins in the town. */
export const GuideData = { map: { ...chain(opening, 'Guide_Step39'), ...closing } };
