import { register } from '../net/registry';

// No trip to the second town is offered yet. The buttons around the town ask with every list of activities.
register('player@getViewDlcState', () => ({ dlcStateArr: [0] }));
