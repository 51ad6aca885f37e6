import { node, script } from '../../kit';

/** The match screen has no parts of its own: its engine brings pitch and panels. */
export default node('battle', { components: [script('Battle')] });
