import { dialog, scrollArea, sprite, use } from '../../kit';

/** Shows one of the long texts: user agreement, privacy policy or age rating. */
export default dialog(
  'prefab_useragreement',
  { size: [690, 1060], title: '', titleName: 'label_tip', view: 'UserAgreement' },
  sprite('sprite_paper', 'ui/panel/row', { at: [0, -14], size: [642, 940] }),
  scrollArea('ScrollView', {
    at: [0, -14],
    size: [610, 910],
    contentComponents: [
      use('Layout', {
        flow: 'column',
        spacingY: 18,
        paddingTop: 10,
        paddingBottom: 20,
        paddingLeft: 5,
        align: 'start',
        resize: true,
      }),
    ],
  }),
);
