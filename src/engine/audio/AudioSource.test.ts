import { beforeAll, expect, it } from 'vitest';
import { DataAsset } from '../assets/DataAsset';
import { setPlatform } from '../platform/current';
import { HeadlessPlatform } from '../platform/HeadlessPlatform';
import { Node } from '../scene/Node';
import { AudioSource } from './AudioSource';

const platform = new HeadlessPlatform();
beforeAll(() => setPlatform(platform));

/** A sound of 8-bit samples at 1000 a second. */
function sound(seconds: number): DataAsset<Uint8Array> {
  const file = new Uint8Array(44 + seconds * 1000);
  const view = new DataView(file.buffer);
  const write = (at: number, text: string) => file.set(new TextEncoder().encode(text), at);
  write(0, 'RIFF');
  write(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint32(28, 1000, true);
  write(36, 'data');
  view.setUint32(40, seconds * 1000, true);
  return new DataAsset('sound', 'music', 'test', file);
}

it('keeps its time in silence: pauses, goes on and ends', () => {
  const source = new Node().add(AudioSource, { sound: sound(3) });
  expect([source.playing, source.duration]).toEqual([false, 3]);
  source.play();
  platform.clock.advance(1000);
  source.pause();
  platform.clock.advance(5000);
  expect([source.playing, source.currentTime]).toEqual([false, 1]);
  source.play();
  platform.clock.advance(1500);
  expect([source.playing, source.currentTime]).toEqual([true, 2.5]);
  platform.clock.advance(1000);
  expect([source.playing, source.currentTime]).toEqual([false, 3]);
});

it('loops without end and starts anew with another sound', () => {
  const source = new Node().add(AudioSource, { sound: sound(2), loop: true });
  source.play();
  platform.clock.advance(5000);
  expect([source.playing, source.currentTime]).toEqual([true, 1]);
  source.sound = sound(4);
  expect(source.playing).toBe(false);
  source.play();
  expect([source.playing, source.currentTime]).toEqual([true, 0]);
});

it.each([null, new DataAsset('sound', '', 'broken', new Uint8Array([1, 2, 3]))])(
  'stays silent without a sound',
  bad => {
    const source = new Node().add(AudioSource, { sound: bad });
    source.play();
    source.playOneShot(bad);
    source.stop();
    expect([source.playing, source.duration, source.currentTime]).toEqual([false, 0, 0]);
  },
);
