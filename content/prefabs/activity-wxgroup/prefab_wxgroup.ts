/*
 * Lays out a window that leads the player into a group chat: three steps, a handshake picture and
 * one button to join.
 */
import { sprite } from '../../kit';
import { hostButton, hostSteps, hostWindow } from '../../kit/activities/hostReward';

export default hostWindow(
  'prefab_wxgroup',
  {
    view: 'WxGroup',
    title: '足协群聊',
    header: ['speech-balloon', 'classical-building'],
    slogan: '找到组织',
    note: '和同一足协的经理并肩作战',
  },
  hostSteps('steps', ['点击下方的按钮', '长按识别页面上的二维码', '加入群聊，和大家打个招呼']),
  sprite('picture', 'ui/bigIcon/handshake', { at: [0, -156], size: [180, 180] }),
  hostButton('btn_add', '加入群聊'),
);
