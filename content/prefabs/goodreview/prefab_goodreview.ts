/*
 * Asks the player to rate the game in the store, with a gray button to put it off and another to
 * go there now.
 */
import { button, dialog, richText } from '../../kit';

export default dialog(
  'prefab_goodreview',
  {
    size: [640, 560],
    title: '给个好评',
    tone: 'pink',
    view: 'GoodReview',
    header: ['smiling-face-with-hearts', 'star', 'thumbs-up'],
    slogan: '玩得开心吗？',
  },
  richText('label_tip', '喜欢这支球队的话，<br/>请到商店为我们打个分吧！', {
    at: [0, -34],
    size: [520, 88],
    align: 'center',
    fontSize: 29,
    lineHeight: 44,
  }),
  button('btn_next', '下次再说', { at: [-140, -186], tone: 'gray' }),
  button('btn_good', '现在就去', { at: [140, -186] }),
);
