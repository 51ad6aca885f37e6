/*
 * Builds two windows that give rewards for using something outside the game: one for the game's
 * community, with a tab for its tasks, and one for logging in on a computer. Both explain
 * themselves in three steps.
 */
import { button, caption, itemCard, node, tabRow } from '../../kit';
import { EVENT_TOP, eventWindow } from '../../kit/activities/event';
import { clubTasks, hostButton, hostRewards, hostSteps, hostWindow } from '../../kit/activities/hostReward';

/**
 * In the first window the tabs end at EVENT_TOP - 68, and the tasks are given EVENT_TOP - 84, so
 * move them together. In the second, `btn_copy` serves the first step and `btn_get` the last.
 */
export const prefabs = {
  prefab_gameclub: eventWindow(
    'prefab_gameclub',
    {
      view: 'GameClub',
      title: '游戏圈',
      tone: 'green',
      header: ['speech-balloon', 'video-game'],
      slogan: '球迷之家',
      note: '聊战术，看攻略，领福利',
      isTimed: false,
    },
    tabRow(
      'tabGroup',
      [
        ['btn_club', '圈子福利'],
        ['btn_task', '每日任务'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [220, 64] },
    ),
    node(
      'gameClub',
      {},
      hostSteps('steps', ['点击下方的按钮，进入游戏圈', '和其他经理交流心得', '参加圈内活动，赢取奖励'], {
        at: [0, 100],
      }),
      caption('caption', '奖励预览', { at: [0, -70] }),
      itemCard('reward', { at: [0, -200], scale: 1.3 }),
      button('btn_goto', '进入游戏圈', { at: [0, -400], size: [300, 92], tone: 'yellow', textName: 'label_btn' }),
    ),
    clubTasks(4, EVENT_TOP - 84),
  ),
  prefab_zfbpc_import: hostWindow(
    'prefab_zfbpc_import',
    {
      view: 'AlipcImport',
      title: '电脑版福利',
      tone: 'blue',
      header: ['desktop-computer', 'wrapped-gift'],
      slogan: '大屏看球',
      note: '在电脑上登录一次即可领取',
    },
    hostSteps('steps', ['复制游戏的地址', '在电脑上打开并登录', '在电脑上领取奖励']),
    hostRewards(),
    hostButton('btn_copy', '复制地址'),
    hostButton('btn_get', '领取奖励', true),
  ),
};
