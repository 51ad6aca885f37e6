/*
 * Builds a lantern festival event in which coaches are drawn, with two slots for wished coaches, a
 * window for choosing them and an event window for earning points. The draw window is written out
 * here, while the other entries are made by the shared coach festival builders and spread into the
 * same object.
 */
import { button, label } from '../../kit';
import { coachSlot, festivalChoose, festivalDraw, festivalEvent } from '../../kit/activities/coachFestival';

/**
 * The function given to festivalEvent returns two nodes, and both use the y it receives, so the
 * hint and the button stay on one line wherever the builder puts them.
 */
export const prefabs = {
  prefab_yxcoach: festivalDraw(
    'prefab_yxcoach',
    {
      view: 'YxCoach',
      title: '元宵灯会',
      tone: 'red',
      header: ['red-paper-lantern', 'bowl-with-spoon', 'full-moon'],
      slogan: '灯下遇名帅',
      note: '选好心愿教练，请他吃碗汤圆',
      event: ['btnTy', 'bowl-with-spoon', '获取汤圆'],
      figure: 'red-paper-lantern',
      verb: '点灯',
    },
    coachSlot('left', -150, 5, '心愿教练'),
    coachSlot('right', 150, 5, '心愿教练'),
  ),
  ...festivalChoose('prefab_yuanxiao_choose', 'red'),
  ...festivalEvent(
    'prefab_yuanxiaoView',
    {
      view: 'YuanxiaoView',
      title: '欢喜闹元宵',
      tone: 'red',
      header: ['bowl-with-spoon', 'red-paper-lantern'],
      slogan: '团团圆圆',
    },
    'ui/icon/red-paper-lantern',
    y => [
      label('hint', '抽装备1次得10分', { at: [84, y], style: 'hint' }),
      button('btnGO', '前往', { at: [256, y], size: [124, 50], tone: 'blue' }),
    ],
  ),
};
