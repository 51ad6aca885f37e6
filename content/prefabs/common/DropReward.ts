import { fill, node, SCREEN, script } from '../../kit';

/** Holds the views that show rewards one after the other; it closes when the last of them has gone. */
export default node('DropReward', { size: SCREEN, pin: fill, components: [script('DropReward')] });
