/*
 * Lays out the dialog of player groups and the line its table repeats, each line showing up to
 * five members, how many are collected and the effect.
 */
import { upTo } from '../../../src/names/upTo';
import { dialog, label, node, richText, row, slot, sprite, table } from '../../kit';

/**
 * Shared by the table's cell, the line prefab and its background, which must agree.
 */
const LINE: [number, number] = [640, 320];

/**
 * Used for both name plates, so `owned` covers the one beneath exactly.
 */
const PLATE: [number, number] = [118, 44];

/**
 * Five members of 120 with gaps of 4 fill the row's 616 exactly; a wider member would overflow it.
 */
const member = (i: number) =>
  node(
    `roleNode${i}`,
    { size: [120, 200] },
    slot('role', [120, 180], { at: [0, 16] }),
    // A name is white or grey, and each wants its own ground.
    sprite('plate', 'ui/panel/field', { at: [0, -82], size: PLATE }, sprite('owned', 'ui/panel/deep', { size: PLATE })),
    label('txtName', '', { at: [0, -81], size: [104, 30], style: 'light', fontSize: 22, outlineWidth: 0 }),
  );

export const prefabs = {
  prefab_memberGroup: dialog(
    'prefab_memberGroup',
    {
      size: [700, 1060],
      title: '球员组合',
      tone: 'purple',
      view: 'MemberGroup',
      header: ['people-hugging', 'link', 'glowing-star'],
      slogan: '默契成就冠军',
      note: '集齐一组球员，全队都会变强',
    },
    table('tbview', { at: [0, -96], size: [650, 804], cell: LINE, gap: [0, 10] }),
  ),
  prefab_lineNode: node(
    'prefab_lineNode',
    { size: LINE },
    slot('bg', LINE),
    slot('tag', [230, 56], { at: [-196, 122] }),
    label('txtCollect', '', { at: [220, 124], size: [170, 34], style: 'strong', fontSize: 25 }),
    row('content', { at: [0, -6], size: [616, 200], gap: 4 }, upTo(5).map(member)),
    richText('txtEffect', '', { at: [0, -132], align: 'center' }),
  ),
};
