import {
  dialog,
  label,
  leftLabel,
  node,
  pictureButton,
  ROW_WIDTH,
  redDot,
  rulesWindow,
  sprite,
  tabRow,
} from '../../kit';
import { clubTasks, hostButton, hostRewards, hostSteps, hostWindow } from '../../kit/activities/hostReward';

const TOP = 380;
const LINKS = [
  ['footballHelperBtn', '足球小助手', '攻略、客服和专属福利', 'green', 'robot'],
  ['weChatAccountBtn', '官方公众号', '最新的公告和礼包码', 'blue', 'newspaper'],
  ['gameClubBtn', '游戏圈', '和其他经理聊聊战术', 'orange', 'speech-balloon'],
  ['serverSpriteBtn', '区服精灵', '看看本服的最新动态', 'purple', 'crystal-ball'],
  ['activityBtn', '活动专区', '游戏之外的精彩活动', 'red', 'party-popper'],
] as const;

const links = LINKS.map(([name, title, note, tone, icon], i) =>
  pictureButton(
    name,
    `ui/header/${tone}/${ROW_WIDTH}x152/${icon}`,
    { at: [0, TOP - 78 - 164 * i], size: [ROW_WIDTH, 152] },
    leftLabel('title', title, { at: [-290, 24], style: 'gold', fontSize: 40 }),
    leftLabel('note', note, { at: [-290, -28], style: 'light', fontSize: 24 }),
    redDot([304, 62]),
  ),
);

const way = (name: string, icon: string, first: string, last: string) =>
  node(
    name,
    { at: [0, -50] },
    sprite('picture', `ui/icon/${icon}`, { at: [0, 270], size: [140, 140] }),
    hostSteps('steps', ['点击右上角的“…”', first, last]),
    hostRewards(),
    hostButton('btn_get', '领取奖励'),
  );

export const prefabs = {
  prefab_wechatOperations: dialog(
    'prefab_wechatOperations',
    { view: 'WechatOperations', title: '福利中心', size: [700, 1040] },
    tabRow(
      'btnGroup',
      [
        ['btn_jingxuan', '精选', 'star'],
        ['btn_day', '每日', 'spiral-calendar'],
        ['btn_fuli', '福利', 'wrapped-gift'],
      ],
      { at: [0, 428], tab: [206, 68] },
    ),
    node('content_jingxuan', {}, links),
    clubTasks(5, TOP),
    node(
      'content_fuli',
      { hidden: true },
      tabRow(
        'btnGroup',
        [
          ['btn_addpro', '我的小程序'],
          ['btn_adddesk', '添加到桌面'],
        ],
        { at: [0, 342], tab: [240, 60] },
      ),
      way('proInfo', 'star', '选择“添加到我的小程序”', '从“我的小程序”进入游戏'),
      way('deskInfo', 'mobile-phone', '选择“添加到桌面”', '从桌面的图标进入游戏'),
    ),
  ),
  prefab_subscribe: hostWindow(
    'prefab_subscribe',
    {
      view: 'Wechat_Subscribe',
      title: '消息订阅',
      tone: 'orange',
      header: ['bell', 'alarm-clock'],
      slogan: '不错过开球',
      note: '比赛和奖励，到点就提醒',
    },
    hostSteps('steps', ['点击下方的按钮，打开设置', '打开想要的提醒', '首次订阅即可获得奖励']),
    hostRewards(),
    hostButton('btn_subscribe', '去订阅'),
  ),
  prefab_subscribe_openpush: rulesWindow(
    'prefab_subscribe_openpush',
    { title: '开启通知', size: [640, 520] },
    '点击右上角的“…”，选择“设置”。',
    '进入“订阅消息”，打开“接收通知”。',
    '回到游戏，再次打开想要的提醒。',
  ),
  prefab_xiaozhushou: hostWindow(
    'prefab_xiaozhushou',
    {
      view: 'Wechat_xiaozhushou',
      title: '足球小助手',
      header: ['robot', 'soccer-ball'],
      slogan: '有问必答',
      note: '你的随身助理教练',
    },
    hostSteps('steps', ['查看阵容和养成攻略', '遇到问题，随时联系客服', '领取助手的专属福利']),
    label('hint', '将打开小助手的小程序', { at: [0, -150], style: 'hint', fontSize: 27 }),
    hostButton('btn_follow', '前往小助手'),
  ),
};
