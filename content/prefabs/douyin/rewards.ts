/*
 * Builds three reward windows of one pattern: a header, numbered steps, the rewards and a single
 * button that starts the action. The shared helpers do the drawing, and each window supplies its
 * view, texts and button name.
 */
import { label } from '../../kit';
import { hostButton, hostRewards, hostSteps, hostWindow } from '../../kit/activities/hostReward';

/**
 * Keys become the names of the step lists, and the values are set into the second step's sentence.
 */
const SIDEBARS = { douyin: '侧边栏', kuaishou: '菜单', bilibili: '“我的”页面' };

/**
 * The sidebar window holds a step list for each key of SIDEBARS, and only 'douyin' is visible at
 * first. Code has to swap them elsewhere.
 */
export const prefabs = {
  prefab_douyinSubscribe: hostWindow(
    'prefab_douyinSubscribe',
    {
      view: 'Douyin_Subscribe',
      title: '订阅有礼',
      tone: 'red',
      header: ['bell', 'wrapped-gift'],
      slogan: '好事不错过',
      note: '球队有动静，第一时间知道',
    },
    hostSteps('steps', ['点击下方的按钮', '在弹出的窗口中选择允许', '回到这里领取奖励']),
    hostRewards(),
    hostButton('btn_subscribe'),
  ),
  prefab_douyinaddtodesk: hostWindow(
    'prefab_douyinaddtodesk',
    {
      view: 'DouyinAddDeskView',
      title: '添加桌面',
      tone: 'orange',
      header: ['mobile-phone', 'soccer-ball'],
      slogan: '一点就开球',
      note: '把游戏放到手机桌面',
    },
    hostSteps('steps', ['点击下方的按钮', '确认添加到桌面', '回到这里领取奖励']),
    hostRewards(),
    label('label_intro_every', '每天从桌面进入游戏，都能领取奖励', { at: [0, -232], style: 'good', hidden: true }),
    hostButton('btn_add'),
  ),
  prefab_douyinsidebar: hostWindow(
    'prefab_douyinsidebar',
    {
      view: 'DouyinSidebarView',
      title: '入口有奖',
      tone: 'purple',
      header: ['mobile-phone-with-arrow', 'gem-stone'],
      slogan: '天天有奖',
      note: '从侧边栏进入游戏',
    },
    Object.entries(SIDEBARS).map(([name, place]) =>
      hostSteps(name, ['点击下方的按钮，前往侧边栏', `在${place}里找到本游戏，点击进入`, '回到这里领取奖励'], {
        hidden: name !== 'douyin',
      }),
    ),
    hostRewards(),
    hostButton('btn_enter'),
  ),
};
