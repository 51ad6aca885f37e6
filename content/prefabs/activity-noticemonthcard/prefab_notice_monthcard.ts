/*
 * Shows a month-card notice over a mask. The frame is told to add no close button, and the overlay
 * puts its own red one near the top right corner, as a sibling of the window rather than its
 * child.
 */
import { button, label, mask, overlay, pictureButton, script, windowFrame } from '../../kit';

export default overlay(
  'prefab_notice_monthcard',
  { components: [script('NoticeMonthCard')] },
  mask(),
  windowFrame(
    'window',
    {
      size: [660, 520],
      title: '好消息',
      tone: 'purple',
      close: false,
      header: ['credit-card', 'gem-stone', 'high-voltage'],
      slogan: '月卡免费送',
      note: '合作渠道玩家专享',
    },
    label('txt', '你的月卡已经备好，每天都能领取奖励！', { at: [0, -40], size: [560, 44], fontSize: 29 }),
  ),
  button('btn_goto', '去看看', { at: [0, -160], tone: 'yellow' }),
  pictureButton('btn_close', 'ui/round/red/close', { at: [312, 242], size: [72, 75] }),
);
