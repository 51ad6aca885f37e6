import {
  below,
  button,
  dialog,
  label,
  node,
  pictureButton,
  progressBar,
  richText,
  sprite,
  table,
  use,
} from '../../../kit';
import { passRow, passWindow } from '../../../kit/activities/activity';
import { passButton } from '../../../kit/activities/passes';

const buyLevels = dialog(
  'prefab_buyLvDetail',
  { view: 'DLSBuyLv', size: [660, 800], title: '购买等级', tone: 'orange' },
  richText('rich_toptxt', '', { at: [0, 306], size: [560, 40], align: 'center', fontSize: 28 }),
  sprite('sprite_paper', 'ui/panel/inset', { at: [0, 110], size: [590, 320] }),
  table('tableview', {
    at: [0, 110],
    size: [570, 300],
    cell: [120, 120],
    perLine: 4,
    gap: [16, 16],
    margin: { top: 12 },
  }),
  label('label_buyNum', '', { at: [0, -90], style: 'strong' }),
  node(
    'slider',
    { at: [0, -156] },
    progressBar('bar', { size: [380, 32], tone: 'yellow', barName: 'sprite_slide', textName: false }),
    node(
      'Slider',
      { size: [370, 60], components: [use('Slider', { handle: below('handle') })] },
      sprite('handle', 'ui/round/orange', { size: [52, 54] }),
    ),
    pictureButton('btn_minus', 'ui/round/blue/minus', { at: [-252, 0], size: [66, 69] }),
    pictureButton('btn_add', 'ui/round/blue/plus', { at: [252, 0], size: [66, 69] }),
  ),
  richText('txt_tip', '', { at: [0, -232], align: 'center', fontSize: 30 }),
  button('btn', '购买', { at: [0, -316], tone: 'yellow' }),
);

export const prefabs = {
  'dls_pass/prefab_dlspass': passWindow(
    'prefab_dlspass',
    {
      view: 'DLSpass',
      title: '盛夏手册',
      tone: 'orange',
      header: ['sun', 'open-book', 'tropical-drink'],
      slogan: '写下你的夏天',
      note: '做任务升级，点亮的奖励点一下就能领',
      hasMid: true,
      taskTabs: 2,
      claimsAll: false,
    },
    passButton('btn_buylv', '购买等级'),
  ),
  'dls_pass/prefab_lineNode': passRow('orange', true),
  'dls_pass/prefab_buyLvDetail': buyLevels,
};
