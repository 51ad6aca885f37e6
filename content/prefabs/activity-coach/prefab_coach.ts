import {
  edge,
  helpButton,
  iconButton,
  label,
  leftLabel,
  looseTitleBar,
  node,
  panel,
  pictureButton,
  progressBar,
  richText,
  row,
  slot,
  sprite,
} from '../../kit';
import { timePlate } from '../../kit/activities/activity';
import { tag } from '../../kit/competitions/competition';
import { turningGlow } from '../../kit/dialogs/celebration';
import { skillSlot } from '../../kit/squad/growth';
import { actionButton, tapNote } from '../../kit/tournament/parts';

const RULES = [
  '每次谈判都会提升当前教练的加盟意向。',
  '意向涨满，教练立即加盟，并开始新一轮。',
  '谈判有机会打动教练，获得2倍或5倍意向。',
  '每天可免费谈判1次，此外需要邀请函。',
  '更换教练或活动结束，已有的意向都会保留。',
];

const candidate = (n: number) =>
  pictureButton(
    `coach${n}`,
    'ui/panel/card',
    { size: [150, 150] },
    slot('sprite_role', [136, 136], { at: [0, 1] }),
    slot('sprite_tag', [76, 40], { at: [40, 58] }),
    sprite('selected', 'ui/select', { size: [160, 160], hidden: true }),
  );

export default panel(
  'prefab_coach',
  { view: 'Coach', background: 'locker' },
  turningGlow([-130, 190], 640),
  slot('sprite_role', [380, 570], { at: [-150, 190] }),
  timePlate('time', [-170, 520], 360),
  helpButton([316, 514], 'btnTip'),
  sprite('sheet', 'ui/panel/card', { at: [196, 192], size: [310, 520] }),
  label('label_name', '', { at: [196, 406], size: [280, 44], style: 'strong' }),
  tag('country', '', 'blue', { at: [126, 350], size: [130, 42] }),
  tag('style', '', 'orange', { at: [266, 350], size: [130, 42] }),
  node(
    'skills',
    { at: [196, 262] },
    [0, 1, 2, 3].map(i => skillSlot(`skill${i + 1}`, { at: [i % 2 ? 68 : -68, i < 2 ? 0 : -140] })),
  ),
  actionButton('btn_attrdetail', '属性加成', { at: [196, -16], size: [210, 64], tone: 'blue' }),
  sprite('desk', 'ui/panel/note', { at: [0, -304], size: [726, 430] }),
  progressBar('exp', { at: [0, -134], size: [660, 44], tone: 'orange' }),
  row('coachs', { at: [0, -250], size: [500, 150], gap: 28 }, [1, 2, 3].map(candidate)),
  label('label_free_time', '', { at: [-170, -368], size: [300, 34], style: 'light', fontSize: 24 }),
  node('res', { at: [170, -368] }, richText('rich_num', '', { align: 'center', color: '#ffffff', fontSize: 28 })),
  actionButton('btn_free', '', { at: [-170, -446], size: [280, 96], tone: 'blue' }),
  actionButton('btn_cost', '谈判10次', { at: [170, -446], size: [280, 96], tone: 'yellow' }),
  edge(
    'side',
    'bottom',
    { size: [750, 140] },
    [
      ['btn_task', 'clipboard', '活动任务'],
      ['btn_shop', 'wrapped-gift', '名帅礼包'],
      ['btn_tanpan', 'handshake', '谈判奖励'],
      ['btn_leaderboard', 'trophy', '排行榜'],
    ].map(([name, icon, text], i) => iconButton(name!, `ui/icon/${icon}`, text!, { at: [160 * i - 240, 0] })),
  ),
  looseTitleBar('名帅来袭', 'blue'),
  tapNote(
    'tip',
    '玩法说明',
    'blue',
    440,
    RULES.map((rule, i) => leftLabel(`rule${i + 1}`, rule, { at: [-274, 116 - i * 62], size: [548, 40] })),
  ),
);
