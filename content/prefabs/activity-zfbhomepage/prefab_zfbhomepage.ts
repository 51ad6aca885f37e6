/*
 * Lays out a window that rewards adding the game centre to the home page, with steps, rewards, and
 * one button to go and one to claim.
 */
import { hostButton, hostRewards, hostSteps, hostWindow } from '../../kit/activities/hostReward';

export default hostWindow(
  'prefab_zfbhomepage',
  {
    view: 'ZfbHomePage',
    title: '设为首页',
    tone: 'blue',
    header: ['house', 'video-game'],
    slogan: '常回家看看',
    note: '把游戏中心添加到首页',
  },
  hostSteps('steps', ['点击下方的按钮', '确认添加到首页', '回到这里领取奖励']),
  hostRewards(),
  hostButton('btn_goto', '去添加'),
  hostButton('btn_get', '领取奖励', true),
);
