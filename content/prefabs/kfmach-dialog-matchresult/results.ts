/*
 * Builds one results dialog per suffix and a single result line beside them. The emblem is created
 * inside the map, so each dialog has its own.
 */
import { label } from '../../kit';
import { byName, emblem, GENERATIONS, resultLine, resultsDialog } from '../../kit/tournament';

export const prefabs = byName(
  ...GENERATIONS.map(suffix => resultsDialog(suffix, 'KfMatchResult', 'blue', emblem('icon', [0, 0], 124))),
  resultLine(
    label('txtGroup', '', { at: [30, 0], size: [170, 36] }),
    label('txtSort', '', { at: [200, 0], size: [150, 36], color: '#d8691a', fontSize: 28 }),
  ),
);
