import { passRow } from '../../kit/activities/activity';
import { linkedPassWindow, passButton } from '../../kit/activities/passes';

export const prefabs = {
  prefab_pass: linkedPassWindow(
    'prefab_pass',
    { view: 'MatchPass', title: '', tone: 'orange', header: ['trophy'], slogan: '', note: '' },
    passButton('btnGoto', '去征程'),
  ),
  prefab_lineNode: passRow('orange'),
};
