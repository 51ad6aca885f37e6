/*
 * Builds the dialog that shows the champions of both cups.
 */
import { sprite } from '../../kit';
import { championsDialog, framedHead } from '../../kit/tournament';

/**
 * The head is passed as a function, so the dialog can make a fresh one wherever it needs it. The
 * question mark inside starts hidden.
 */
export default championsDialog('SpMatchChampion', 'purple', '冠军杯与协会杯的冠军', () =>
  framedHead(
    'head',
    144,
    { at: [0, 64] },
    sprite('none', 'ui/icon/white-question-mark', { size: [100, 100], hidden: true }),
  ),
);
