import { panel } from '../../kit';

/** The main scene: the town's street. */
export default panel('main', { view: 'Main', background: 'street' });
