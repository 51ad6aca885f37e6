import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  button,
  chatList,
  editBox,
  label,
  leftLabel,
  node,
  pictureButton,
  redDot,
  richText,
  slot,
  sprite,
  touchArea,
} from '..';
import { overlay } from '../window';
import { actionButton, HALVES, line, question, tapNote, teams } from './parts';

const TICKET = 'texture/res/sprite_icon_lotteryticket1';
const CHAT_WIDTH = 660;
const BAR = '480x30';

const chatText = () =>
  richText('label_content', '', {
    size: [CHAT_WIDTH, 34],
    align: 'left',
    color: '#ffffff',
    fontSize: 24,
    lineHeight: 34,
  });

/** A line of a `BetChat`. */
export const chatRow = (name: string): NodeData => node(name, { size: [CHAT_WIDTH, 34] }, chatText());

const offer = (tone: ToneName): NodeData =>
  sprite(
    'top',
    'ui/panel/note',
    { at: [0, 278], size: [710, 480] },
    sprite('sprite_round', `ui/ribbon/${tone}`, { at: [0, 222], size: [640, 84] }),
    line('label_round', '', [0, 230], 430, 30),
    teams(62, () => [
      sprite('sprite_empty', 'ui/icon/white-question-mark', { size: [130, 130], opacity: 170 }),
      node(
        'power',
        { at: [0, -158] },
        sprite('icon', 'ui/icon/fire', { at: [-62, 2], size: [34, 34] }),
        line('label_power', '', [16, 0], 116, 24, { style: 'gold' }),
      ),
    ]),
    line('label_time', '', [0, 8], 180, 23),
    line('label_tip', '', [0, -138], 640, 25),
    line('label_open', '比赛正在进行', [0, -138], 400, 25, { style: 'gold', hidden: true }),
    line('label_countdown', '', [0, -36], 190, 22, { style: 'gold' }),
    actionButton('btn_format', '双方阵容', { at: [0, -194], size: [200, 68], tone: 'blue', hidden: true }),
    actionButton('btn_enter', '观看比赛', { at: [0, -194], size: [200, 68], tone: 'yellow', hidden: true }),
    sprite(
      'res',
      'ui/panel/soft',
      { at: [-240, -194], size: [180, 46] },
      sprite('icon', TICKET, { at: [-66, 2], size: [54, 54] }),
      line('label_num', '', [20, 0], 120, 25),
    ),
    pictureButton(
      'btn_ticket',
      'ui/icon/wrapped-gift',
      { at: [270, -186], size: [76, 76] },
      line('txt', '竞猜券', [0, -30], 90, 20),
      redDot([32, 30], 'sprite_tip'),
    ),
  );

const shares = (): NodeData =>
  sprite(
    'top',
    'ui/panel/note',
    { at: [0, -66], size: [710, 190] },
    sprite('sprite_back', 'ui/bar/back', { at: [0, 54], size: [490, 40] }),
    sprite('sprite_right_progress', `ui/bar/blue/${BAR}`, { at: [0, 54], size: [480, 30] }),
    sprite('sprite_left_progress', `ui/bar/red/${BAR}`, {
      at: [0, 54],
      size: [480, 30],
      mode: 'filled',
      fill: 'horizontal',
      fillRange: 0.5,
    }),
    HALVES.map(([side, sign]) => [
      line(`label_${side}ratio`, '', [sign * 296, 54], 84, 28),
      button(`btn_support_${side}`, sign < 0 ? '支持主队' : '支持客队', {
        at: [sign * 230, -36],
        size: [210, 80],
        tone: sign < 0 ? 'red' : 'blue',
      }),
    ]),
    line('label_beilv', '', [0, 6], 230, 22, { style: 'gold' }),
    button('btn_record', '竞猜记录', { at: [0, -48], size: [170, 62], tone: 'yellow' }),
  );

const chat = (): NodeData =>
  sprite(
    'dialog',
    'ui/panel/note',
    { at: [0, -352], size: [710, 364] },
    chatList('list_view', { at: [0, 40], size: [CHAT_WIDTH + 10, 250], rows: 9, gap: 4 }),
    node('test_node', { hidden: true }, chatText()),
    editBox('edit', { at: [-86, -132], size: [500, 64], placeholder: '和大家聊聊这场比赛', maxLength: 60 }),
    button('btn_send', '发送', { at: [258, -132], size: [156, 68] }),
  );

const RULES = [
  '淘汰赛每一轮都有一场焦点战可以竞猜。',
  '每场比赛开赛前，可免费领取一次竞猜券。',
  '每场只能支持一方，最多投入1000张。',
  '猜中后获得双倍竞猜券，赛后自动发放。',
];

/** The tab of a `BetView`. */
export const betView = (name: string, tone: ToneName): NodeData =>
  overlay(
    name,
    {},
    offer(tone),
    node('mid', {}, shares(), chat()),
    tapNote(
      'tip',
      '竞猜说明',
      tone,
      380,
      RULES.map((rule, i) => leftLabel(`rule${i + 1}`, rule, { at: [-270, 84 - i * 62], size: [540, 40] })),
    ),
  );

const stepper = (name: string, x: number): NodeData =>
  touchArea(name, { at: [x, 0], size: [70, 73] }, slot('sprite_btn', [66, 69]));

/** The question of its `StakeWindow`. */
export const stakeWindow = (name: string, tone: ToneName): NodeData =>
  question(
    name,
    '参与竞猜',
    tone,
    540,
    richText('rich_content', '', { at: [0, 146], size: [540, 84], align: 'center', fontSize: 28, lineHeight: 42 }),
    label('label_have', '拥有', { at: [-90, 54] }),
    sprite('icon', TICKET, { at: [-28, 56], size: [54, 54] }),
    leftLabel('label_leftnum', '', { at: [6, 54], size: [180, 38], style: 'strong', fontSize: 28 }),
    node(
      'peilv',
      { at: [0, -40] },
      stepper('btn_reduce', -224),
      editBox('input', { at: [-74, 0], size: [200, 66], input: 'number', maxLength: 6 }),
      stepper('btn_add', 76),
      button('btn_all', '最大', { at: [200, 0], size: [136, 68], tone: 'yellow' }),
    ),
  );
