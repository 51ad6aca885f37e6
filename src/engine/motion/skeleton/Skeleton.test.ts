/*
 * Plays small jointed figures in the director's scene and checks what a user of `Skeleton` sees:
 * ends of passes, followed bones, worn pictures and slot colours. All of it rests on one data set
 * with three bones and three slots, whose pictures come from a loader that answers without any
 * file. Time moves only through `director.step`, and slots are chosen only when a redraw is asked
 * for, so a test must step or redraw before it looks. The scene is shared and is emptied before
 * each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { Picture } from '../../assets/Picture';
import { redrawChanged } from '../../draw/Drawing';
import { Texture } from '../../pixi';
import type { SkeletonData } from '../../prefab/SkeletonData';
import { director } from '../../scene/Director';
import { Node } from '../../scene/Node';
import { Pose } from './Pose';
import { Skeleton } from './Skeleton';
import { SkeletonAsset } from './SkeletonAsset';
import type { SlotPart } from './SlotPart';

/** An arm of 10 on a body at height 20; 'wave' turns it by 90 degrees in a second. */
const data: SkeletonData = {
  bones: [
    { name: 'root', parent: -1, x: 0, y: 20 },
    { name: 'arm', parent: 0, x: 0, y: 0 },
    { name: 'hand', parent: 1, x: 10, y: 0 },
  ],
  slots: [
    { name: 'shirt', bone: 0, x: 0, y: 0, width: 10, height: 10, picture: 'white' },
    { name: 'glove', bone: 2, x: 0, y: 0, width: 5, height: 5 },
    { name: 'star', bone: 0, x: 0, y: 30, width: 5, height: 5, picture: 'star', extra: true },
  ],
  skins: { 'club/*': { shirt: 'shirts/*' } },
  rate: 10,
  clips: [
    { frames: 5, bones: {} },
    { frames: 10, bones: { 1: { angle: [0, 9, 18, 27, 36, 45, 54, 63, 72, 81, 90] } }, shows: [2] },
  ],
  animations: { idle: 0, wave: 1, 'skill_*': 1 },
};

const picture = (path: string) => new Picture('', path, 8, 8, new Texture());

/**
 * Puts on the empty skin once itself and waits, so the slots' own pictures are there before a
 * figure is made. This wearing is never taken off, which keeps 'white' and 'star' loaded when the
 * figures have gone.
 */
async function asset(): Promise<SkeletonAsset> {
  const made = new SkeletonAsset('heroes', 'hero', data, async path => picture(path));
  await made.putOn('');
  return made;
}

function figure(settings: Partial<Skeleton> = {}) {
  const node = director.scene.addChild(new Node('figure'));
  const skeleton = node.add(Skeleton, settings);
  const log: string[] = [];
  skeleton.onComplete = name => log.push(name);
  return { node, skeleton, log };
}

/** The slots that are seen. */
function seen(skeleton: Skeleton): string[] {
  // `parts` is filled in `redraw`, so without this the list would still be that of the last
  // drawing.
  redrawChanged();
  return (skeleton.parts as SlotPart[]).map(part => part.slot.name);
}

function pass(seconds: number) {
  // Frames of 0.05 seconds: 2.25 seconds are 45 steps.
  for (let i = 0; i < Math.round(seconds * 20); i++) director.step(0.05);
}

// Destroying the nodes also takes their skeletons out of the set that plays, so none runs on into
// the next test.
beforeEach(() => director.scene.destroyChildren());

it.each([
  { name: 'wave', shown: true, loop: false, ends: ['wave'] },
  { name: 'wave', shown: true, loop: true, ends: ['wave', 'wave'] },
  { name: 'unknown', shown: true, loop: false, ends: ['unknown'] },
  { name: 'skill_x', shown: false, loop: false, ends: ['skill_x'] },
])('tells the end of $name (looped: $loop, shown: $shown) later than the call', async ({ name, shown, loop, ends }) => {
  const { node, skeleton, log } = figure({ skeleton: await asset() });
  node.active = shown;
  skeleton.play(name, loop);
  expect(log).toEqual([]);
  pass(2.25);
  expect(log).toEqual(ends);
});

it('completes without a skeleton, too, and lets two animations follow each other for ever', () => {
  const { skeleton } = figure();
  let turns = 0;
  const next = () => {
    turns++;
    skeleton.onComplete = next;
    skeleton.play(`${turns}`);
  };
  next();
  // Without a skeleton a pass takes 1 second. The first turn comes from the direct call and three
  // more from the ends within 3.25 seconds, which makes 4; the odd quarter leaves room for a pass
  // that ends a step late by rounding.
  pass(3.25);
  expect(turns).toBe(4);
});

it('plays what is queued after the pass, and stands still while paused', async () => {
  const { skeleton, log } = figure({ skeleton: await asset(), speed: 2 });
  skeleton.play('wave');
  skeleton.queue('idle', true);
  pass(0.25);
  skeleton.paused = true;
  pass(5);
  expect([skeleton.animation, log]).toEqual(['wave', []]);
  skeleton.paused = false;
  // At double speed the first 0.25 seconds brought 'wave' to 0.5, and the pause added nothing.
  // These 0.4 add 0.8, so 'wave' ends at 1 and 'idle' is about 0.3 into its pass of 0.5, too early
  // for an end of its own.
  pass(0.4);
  expect([skeleton.animation, log]).toEqual(['idle', ['wave']]);
});

it('leads a node with a bone, also under a mirrored parent', async () => {
  const { node, skeleton } = figure({ skeleton: await asset() });
  const cup = node.addChild(new Node('cup'));
  node.setPosition(100, 0);
  node.scaleX = -1;
  skeleton.follow('root/arm/hand', cup);
  director.step(0.05);
  // The hand stands at (10, 20) in the figure; mirrored about x = 100 that is 100 - 10 = 90.
  expect(cup.worldPosition).toEqual({ x: 90, y: 20 });
  skeleton.play('wave');
  pass(2);
  // 'wave' doesn't loop and holds its last frame, where the arm points along y: the hand is at (0,
  // 30) in the figure. The angle stays +90 because the cup hangs under the same mirrored node, so
  // the mirroring cancels out.
  expect(cup.worldPosition.x).toBeCloseTo(100);
  expect(cup.worldPosition.y).toBeCloseTo(30);
  expect(cup.angle).toBeCloseTo(90);
  cup.destroy();
  // A destroyed follower is dropped in the next frame; stepping on must not throw.
  pass(0.1);
});

it('turns figures round at once, never as thin as paper', () => {
  const pose = new Pose(data);
  // Frame 1.5 lies between 0.5 and -0.5, where blending would give 0. As the sign changes, the
  // scale of frame 1 holds until frame 2.
  pose.take({ frames: 2, bones: { 0: { scaleX: [1, 0.5, -0.5] } } }, 1.5);
  expect(pose.bones[0]!.a).toBe(0.5);
});

it('keeps the pictures of a skin as long as a figure wears it', async () => {
  const shared = await asset();
  const [one, two] = [figure({ skeleton: shared, skin: 'club/7' }), figure({ skeleton: shared, skin: 'club/7' })];
  // A timer fires after the promises that are already under way, so the skin's pictures have
  // arrived by then.
  await new Promise(done => setTimeout(done));
  const shirt = shared.picture('shirts/7')!;
  one.skeleton.skin = 'club/8';
  // Both figures share one loaded picture, for which the asset holds a single reference. It goes
  // only when the second wearer does.
  expect(shirt.refCount).toBe(1);
  two.node.destroy();
  expect([shirt.refCount, shared.picture('shirts/7')]).toEqual([0, undefined]);
  one.skeleton.skin = 'club/7';
  // Destroyed before the picture arrives: the late one must be released, not kept for a skin that
  // nobody wears.
  one.node.destroy();
  await new Promise(done => setTimeout(done));
  expect([shared.picture('shirts/7'), shared.picture('white')?.refCount]).toEqual([undefined, 1]);
});

it('wears skins and replaced pictures, and shows extras while a clip says so', async () => {
  const { skeleton } = figure({ skeleton: await asset() });
  expect(seen(skeleton)).toEqual(['shirt']);
  const glove = picture('glove');
  skeleton.setSlotPicture('glove', glove);
  skeleton.setSlotPicture('no such slot', glove);
  skeleton.play('wave');
  // The glove has no picture of its own and shows only through the replacement; the star is an
  // extra that the clip of 'wave' names by its index, 2.
  expect(seen(skeleton)).toEqual(['shirt', 'glove', 'star']);
  skeleton.setSlotPicture('glove', null);
  skeleton.skin = 'club/7';
  await new Promise(done => setTimeout(done));
  expect(seen(skeleton)).toEqual(['shirt', 'star']);
  expect(skeleton.parts[0]!.texture).toBe(skeleton.skeleton!.picture('shirts/7')!.texture);
  skeleton.skeleton = null;
  expect(seen(skeleton)).toEqual([]);
  skeleton.skeleton = await asset();
  // Animation and skin outlast the change of skeleton, hence the star. The new asset has not
  // loaded 'shirts/7' yet, so the shirt shows its own picture meanwhile. 'skill_*' is a pattern
  // and is not listed.
  expect([seen(skeleton), skeleton.animations]).toEqual([
    ['shirt', 'star'],
    ['idle', 'wave'],
  ]);
});

it("tints a slot and fades it with its clip, on top of the figure's own colour", async () => {
  const slots = [{ ...data.slots[0]!, tint: 0x80ff00 }];
  const clips = [{ frames: 10, bones: {}, fades: { 0: [1, 0.9, 0.8, 0.7, 0.6, 0.5, 0.4, 0.3, 0.2, 0.1, 0] } }];
  const fading = new SkeletonAsset('heroes', 'spark', { ...data, slots, clips }, async path => picture(path));
  await fading.putOn('');
  const { skeleton } = figure({ skeleton: fading, color: 0xff40ff });
  skeleton.play('idle');
  pass(0.75);
  // 0.75 seconds are frame 7.5, between fades of 0.3 and 0.2: 0.25 of 255 is 63.75, seen as 3f.
  // The colour 0xff40ff times the tint 0x80ff00 gives red 80, green 40 and blue 00.
  redrawChanged();
  // Packed as alpha, blue, green, red.
  expect((skeleton.parts[0]!.color >>> 0).toString(16)).toBe('3f004080');
});
