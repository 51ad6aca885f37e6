import { passRow } from '../../kit/activity';
import { linkedPassWindow, passButton } from '../../kit/passes';

export const prefabs = {
  prefab_pass: linkedPassWindow(
    'prefab_pass',
    { view: 'MatchPass', title: '', tone: 'orange', header: ['trophy'], slogan: '', note: '' },
    passButton('btnGoto', '去征程'),
  ),
  prefab_lineNode: passRow('orange'),
};
