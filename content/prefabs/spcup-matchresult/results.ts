import { richText } from '../../kit';
import { byName, framedHead, GENERATIONS, resultsDialog } from '../../kit/tournament';

export const prefabs = byName(
  ...GENERATIONS.map(suffix =>
    resultsDialog(suffix, 'SpMatchResult', 'purple', framedHead('head', 124, {}), () =>
      richText('txtSort', '未参赛', { at: [130, 0], align: 'center', fontSize: 28 }),
    ),
  ),
);
