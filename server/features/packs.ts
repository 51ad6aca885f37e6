import { refuse } from '../net/Refusal';
import { register } from '../net/registry';

// Nothing offers packs yet. Clients ask for the list at every login.
register('popBag@getInfo', () => ({ bagsInfo: [] }));
register('popBag@getBag', () => refuse('该礼包已下架'));
