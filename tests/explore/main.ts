// First and by itself: a build loads the drawing library before all else of the file that needs it.
import '../../src/engine/navigator';

void import('./exploreCommand').then(async ({ exploreCommand }) => process.exit((await exploreCommand()) ? 0 : 1));
