/*
 * Lays out a window that rewards coming back through the game centre, with steps, rewards, and one
 * button to go and one to claim.
 */
import { hostButton, hostRewards, hostSteps, hostWindow } from '../../kit/activities/hostReward';

export default hostWindow(
  'prefab_zfbrevisit',
  {
    view: 'ZfbRevisit',
    title: '复访有礼',
    tone: 'pink',
    header: ['door', 'wrapped-gift'],
    slogan: '欢迎回来',
    note: '每天从游戏中心进入都有奖',
  },
  hostSteps('steps', ['点击下方的按钮，前往游戏中心', '找到本游戏，点击进入', '回到这里领取奖励']),
  hostRewards(),
  hostButton('btn_goto', '去游戏中心'),
  hostButton('btn_get', '领取奖励', true),
);
