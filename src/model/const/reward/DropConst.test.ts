import { expect, it } from 'vitest';
import { AvatarType } from '../../../names/avatar';
import { DropTypes } from '../../../names/DropTypes';
import { DropConst, type RewardLooks } from './DropConst';

it.each<[path: string, reward: RewardLooks]>([
  ['textures/player_head/sprite_portrait_head_korvel', { dropType: DropTypes.MemberPiece, pic: 'korvel' }],
  ['texture/res/sprite_icon_number7', { dropType: DropTypes.Cloth, action: 7 }],
  ['texture/res/sprite_icon_huache3', { dropType: DropTypes.huache, quality: 3 }],
  ['cloth/cloth_12', { dropType: DropTypes.avatar, type: AvatarType.cloth, pic: 'cloth_12_3' }],
  ['hair/hair_12_3', { dropType: DropTypes.avatar, type: AvatarType.hair, pic: 'hair_12_3' }],
  ['texture/res/sprite_brown', { dropType: DropTypes.avatar, type: AvatarType.skin, pic: 'brown' }],
  ['texture/res/sprite_diam', { dropType: 3, pic: 'diam' }],
])('finds the icon %s', (path, reward) => {
  expect(DropConst.getIconSpritePath(reward)).toBe(`${path}/spriteFrame`);
});

it('keeps frames within the qualities that have one', () => {
  const frames = [undefined, 0, 3, 9].map(quality => DropConst.getDropQuality({ quality }));
  expect(frames).toEqual([4, 1, 3, 6]);
});

it('shows jersey numbers in the cell of player cards and unknown kinds in the common one', () => {
  const prefabs = [DropTypes.Cloth, DropTypes.Equip, 3].map(DropConst.getDropPrefabPath);
  expect(prefabs).toEqual(['drop/prefab_member', 'drop/prefab_equip', 'drop/prefab_common']);
});
