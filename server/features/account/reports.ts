/*
 * Returns the tournament replay for an id of 1 to 60 characters.
 */
import { register } from '../../net/registry';
import { replayOf } from '../../world/tournament';

register('getReport', ({ world, args }) => replayOf(world, args.text('id', { min: 1, max: 60 })));
