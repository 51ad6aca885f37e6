/*
 * Runs the view functions on a real scene with two worlds: one that falls back to the built-in
 * screen view, and one with a camera of its own. The last test leaves the cameras aside and checks
 * that `redrawChanged` keeps skipped work for later.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Camera } from './Camera';
import { cameraOf, screenToWorld, visibleWorlds, worldToScreen } from './cameras';
import { redrawChanged } from './Drawing';
import { Label } from './text/Label';

// The scene is shared by all tests, so worlds left by one would turn up in the next one's
// `visibleWorlds`.
beforeEach(() => director.scene.destroyChildren());

/** An interface and a town of layer 2 beside it, the town seen through its own camera. */
function twoWorlds() {
  const root = director.scene.addChild(new Node('Root'));
  const button = root.addChild(new Node('button'));
  const town = director.scene.addChild(new Node('town'));
  town.layer = 2;
  const house = town.addChild(new Node('house'));
  const eye = town.addChild(new Node('camera'));
  return { root, button, town, house, eye, camera: eye.add(Camera, { mask: 2 }) };
}

it('draws each world through its own camera, the interface on top', () => {
  const { root, town, button, house, camera } = twoWorlds();
  expect(visibleWorlds().map(seen => seen.world)).toEqual([town, root]);
  expect(cameraOf(house)).toBe(camera);
  expect(cameraOf(button)?.zoom).toBe(1);
  camera.mask = 0;
  expect(visibleWorlds().map(seen => seen.world)).toEqual([root]);
  expect(screenToWorld(house, { x: 1, y: 1 })).toBeNull();
});

it('converts points through the camera that draws the node', () => {
  const { button, house, eye, camera } = twoWorlds();
  eye.setPosition(1000, 0);
  camera.viewHeight *= 0.5;
  expect(screenToWorld(button, { x: 10, y: 20 })).toEqual({ x: 10, y: 20 });
  expect(screenToWorld(house, { x: 375, y: 667 })).toEqual({ x: 1000, y: 0 });
  // Half the height makes the zoom 2: 20 units right of the middle at 375 are 10 in the world, and
  // going back, 5 units up become 667 + 5 * 2 = 677.
  expect(screenToWorld(house, { x: 395, y: 667 })).toEqual({ x: 1010, y: 0 });
  expect(worldToScreen(house, { x: 1010, y: 5 })).toEqual({ x: 395, y: 677 });
});

it('shows a hidden world to nobody, even when its layer was left at the default', () => {
  const { town, eye, camera } = twoWorlds();
  town.layer = 1;
  camera.mask = 0;
  // Layer 1 would suit the screen view, but a world that contains a camera does not fall back to
  // it, even while that camera draws nothing. Once the camera is gone, it does.
  expect(cameraOf(town)).toBeNull();
  eye.destroy();
  expect(cameraOf(town)).not.toBeNull();
});

it('draws what has changed in a hidden world when that is seen again', () => {
  const { house, button } = twoWorlds();
  const labels = [house, button].map(node => node.add(Label, { text: 'old' }));
  // Clears what is pending from the creation, so that the counts below come from the new text
  // alone.
  redrawChanged();
  for (const label of labels) label.text = 'new';
  const drawn = labels.map(label => vi.spyOn(label, 'refreshParts'));
  redrawChanged(node => node === button);
  expect(drawn.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  redrawChanged();
  // The house was passed over, not forgotten; the button had nothing left to draw and stays at
  // one.
  expect(drawn.map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
