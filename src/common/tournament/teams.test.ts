import { beforeAll, expect, it } from 'vitest';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Node } from '../../engine/scene/Node';
import { Factory } from '../../widgets/cards/Factory';
import { loadsDone, startContent } from '../../widgets/testing/startContent';
import { showEmblem } from './teams';

beforeAll(async () => {
  await startContent();
  // The first badge loads the prefab of all.
  Factory.Instance.createBadgeNodeByStr('', new Node('first'));
  await loadsDone();
});

it.each([
  [{ role: 'sprite_badge_3' }, 'team/sprite_badge_3'],
  [{ role: 'sprite_badge_3,,,,7', countryPic: 'fr' }, 'country/fr'],
  [{ pic: 'sprite_badge_3,,,,7' }, 'team/sprite_badge_3'],
  [{ pic: 'fr' }, 'country/fr'],
  [{}, 'team/sprite_badge_10'],
])('shows a side with %j by %s', async (side, picture) => {
  const holder = new Node('holder');
  showEmblem(holder, side);
  await loadsDone();
  expect((holder.find('badge/sprite_head')!.get(Sprite)!.picture as Picture).path).toBe(`texture/${picture}`);
});
