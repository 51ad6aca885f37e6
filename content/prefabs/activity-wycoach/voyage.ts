/*
 * Builds the voyage event in which coaches are drawn for tickets, together with its rules, its
 * choice of coaches and its handbook. The three slots of the draw window match the rules text,
 * which asks for two wished coaches and one legendary coach, so slots and text have to change
 * together.
 */
import { helpButton, label, rulesWindow } from '../../kit';
import { coachSlot, festivalChoose, festivalDraw, festivalEvent } from '../../kit/activities/coachFestival';

/**
 * festivalChoose and festivalEvent each return a set of entries that is spread into this object,
 * where an equal key would replace an earlier one. The last argument of festivalEvent is a
 * function because the builder supplies the height y, and the hint adds its own x and text.
 */
export const prefabs = {
  prefab_wycoach: festivalDraw(
    'prefab_wycoach',
    {
      view: 'WyCoach',
      title: '五一游学',
      tone: 'blue',
      header: ['passenger-ship', 'compass', 'world-map'],
      slogan: '扬帆寻名帅',
      note: '选好心愿教练，凭船票出航',
      event: ['btnYx', 'world-map', '游学手册'],
      figure: 'passenger-ship',
      verb: '出航',
    },
    coachSlot('left', -240, 5, '心愿教练'),
    coachSlot('right', 240, 5, '心愿教练'),
    coachSlot('mid', 0, 6, '传奇名帅'),
    helpButton([316, 350], 'btnTip'),
  ),
  prefab_wyTip: rulesWindow(
    'prefab_wyTip',
    { title: '游学说明', size: [640, 560] },
    '先选择两名心愿教练和一名传奇名帅，他们才会出现在旅途中。',
    '每次出航消耗一张船票，船票可以在游学手册里获得。',
    '每出航50次，至少遇到一名所选的教练。',
  ),
  ...festivalChoose('prefab_wuyi_choose', 'blue'),
  ...festivalEvent(
    'prefab_wuyiView',
    {
      view: 'WuyiView',
      title: '游学手册',
      tone: 'blue',
      header: ['world-map', 'luggage', 'compass'],
      slogan: '行万里路',
    },
    'ui/icon/compass',
    y => label('hint', '每招募教练1次得10分', { at: [170, y], style: 'hint' }),
  ),
};
