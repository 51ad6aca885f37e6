import { button, dialog, richText, sprite } from '../../kit';

/** Asks whether to watch an advert for a reward, with a way to the card that spares it. */
export default dialog(
  'prefab_tip_advert_window',
  { size: [620, 560], title: '观看广告', view: 'AdvertAlertCompt' },
  sprite('sprite_icon', 'ui/icon/television', { at: [0, 140], size: [130, 130] }),
  richText('label_intro', '', { at: [0, 16], size: [520, 110], align: 'center', fontSize: 28, lineHeight: 40 }),
  button('btn_goMonthCard', '月卡免广告', { at: [0, -80], size: [240, 66], tone: 'purple' }),
  button('btn_cancel', '取消', { at: [-140, -184], tone: 'red' }),
  button('btn_ok', '观看', { at: [140, -184] }),
);
