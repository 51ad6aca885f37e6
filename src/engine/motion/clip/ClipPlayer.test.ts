import { expect, it } from 'vitest';
import { Picture } from '../../assets/Picture';
import { Camera } from '../../draw/Camera';
import { Texture } from '../../pixi';
import type { ClipData } from '../../prefab/ClipData';
import { Component } from '../../scene/Component';
import { director } from '../../scene/Director';
import { Node } from '../../scene/Node';
import { registerComponent } from '../../scene/registry';
import { Clip, flipBook } from './Clip';
import { ClipPlayer } from './ClipPlayer';

const slide: ClipData = {
  tracks: [
    {
      node: 'box',
      property: 'x',
      keys: [
        { time: 0, value: 0, easing: 'quadIn' },
        { time: 0.2, value: 100 },
        { time: 0.4, value: 0 },
      ],
    },
    {
      node: 'box',
      property: 'active',
      keys: [
        { time: 0, value: true },
        { time: 0.3, value: false },
      ],
    },
    { node: 'gone', property: 'x', keys: [{ time: 0, value: 5 }] },
  ],
};

function stage(...clips: Clip[]) {
  const node = new Node('stage');
  const box = node.addChild(new Node('box'));
  const player = node.add(ClipPlayer, { clips });
  const finished: string[] = [];
  player.events.on('finished', name => finished.push(name));
  return { node, box, player, finished };
}

it('leads values from key to key and tells its end, without being in the scene', () => {
  const { box, player, finished } = stage(new Clip('', 'anims/slide', slide));
  player.play();
  expect(player.isPlaying('slide')).toBe(true);
  director.step(0.1);
  expect(box.x).toBeCloseTo(25);
  director.step(0.2);
  expect([Math.round(box.x), box.active]).toEqual([50, false]);
  director.step(0.2);
  expect([box.x, box.active]).toEqual([0, false]);
  director.step(0.2);
  expect(finished).toEqual(['slide']);
  expect(player.isPlaying()).toBe(false);
});

it('can go back to the default clip when another one has ended', () => {
  const idle = new Clip('', 'idle', { ...slide, loop: true });
  const { node, player, finished } = stage(idle, new Clip('', 'slide', { ...slide, speed: 2 }));
  node.parent = director.scene;
  player.events.once('finished', () => player.play());
  player.play('slide');
  director.step(0.2);
  expect(finished).toEqual(['slide']);
  expect(player.isPlaying('idle')).toBe(true);
  for (let i = 0; i < 10; i++) director.step(0.15);
  expect(finished).toEqual(['slide']);
  node.destroy();
});

it('works out an endless clip seldom while it is far from the camera, and loses no time by that', () => {
  const keys = [0, 10].map(time => ({ time, value: 60 * time }));
  const { node, player } = stage(new Clip('', 'rise', { loop: true, tracks: [{ property: 'y', keys }] }));
  const world = director.scene.addChild(new Node('world'));
  const camera = world.addChild(new Node('camera'));
  camera.add(Camera);
  node.x = 2000;
  node.parent = world;
  player.play();
  const heightsOfASecond = () =>
    Array.from({ length: 60 }, () => {
      director.step(1 / 60);
      return Math.round(node.y);
    });
  expect(new Set(heightsOfASecond()).size).toBeLessThan(5);
  camera.x = node.x;
  expect(heightsOfASecond().slice(-3)).toEqual([118, 119, 120]);
  world.destroy();
});

it('turns pictures into a flip-book', () => {
  class Screen extends Component {
    picture: Picture | null = null;
  }
  registerComponent('Sprite', Screen);
  const pictures = ['a', 'b', 'c'].map(name => new Picture('', name, 1, 1, Texture.EMPTY));
  const { node, player } = stage(flipBook('flames', pictures, 10));
  const screen = node.add(Screen);
  node.parent = director.scene;
  player.play('flames');
  const seen = Array.from({ length: 5 }, () => {
    const name = screen.picture!.name;
    director.step(0.1);
    return name;
  });
  expect(seen.join('')).toBe('abcab');
  node.destroy();
  expect(pictures.map(picture => picture.refCount)).toEqual([0, 0, 0]);
});
