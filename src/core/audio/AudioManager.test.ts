/*
 * Runs AudioManager and its music and effect components on a small set of test sounds, with a
 * clock that the tests move by hand. Before each test the scene is emptied, the store replaced and
 * the manager loaded. Sounds come through the asset loader, so a test awaits loadsDone before it
 * looks at the outcome. Time has two parts: the clock moves a sound on, and director.step runs the
 * update that notices its end.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { VirtualClock } from '../../engine/platform/VirtualClock';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { StorageManager } from '../storage/StorageManager';
import { loadsDone, startAssets } from '../testing/startAssets';
import { AudioEffect } from './AudioEffect';
import { AudioManager } from './AudioManager';
import { AudioMusic } from './AudioMusic';

vi.spyOn(Logger, 'warn').mockImplementation(() => {});

let audio: AudioManager;
let clock: VirtualClock;

/** A second of silence, as the head of a wave file tells it. */
const second = 'RIFF\0\0\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0\x10\0\0\0\x10\0\0\0\x01\0\x08\0data\x10\0\0\0';

beforeEach(() => {
  // Only these three paths exist, so "missing" in the tests below is a sound that can't be had.
  ({ clock } = startAssets({
    'module-music-res': { files: { 'sound:a': second, 'sound:b': second, 'sound:click': second } },
  }));
  core.storage = new StorageManager(false);
  director.scene.destroyChildren();
  const node = new Node('PersistRootNode');
  node.parent = director.scene;
  audio = node.add(AudioManager);
  core.audioMgr = audio;
  // Adds the music and effect components, which the helpers below look up.
  audio.load();
});

const music = () => audio.node.get(AudioMusic)!;
const loadedSounds = () =>
  core.loader
    .getBundle('module-music-res')!
    .held()
    .map(sound => sound.path);

it('changes the track when the new one is here, and drops the old one', async () => {
  audio.playMusicLoop('a', 'music');
  audio.playMusicLoop('missing', 'music');
  await loadsDone();
  // Same path and bundle as the present track, so nothing is released.
  audio.playMusicLoop('a', 'music');
  await loadsDone();
  expect([audio.getMusicUrl(), music().playing, loadedSounds()]).toEqual(['a', true, ['a']]);
  audio.playMusicLoop('missing', 'music');
  await loadsDone();
  expect([audio.getMusicUrl(), music().playing]).toEqual(['a', true]);
  // Sets only the volume, which loading a track doesn't touch: "b" still arrives at 0.
  audio.musicOff();
  audio.playMusicLoop('a', 'music');
  audio.playMusicLoop('b', 'music');
  await loadsDone();
  expect([audio.getMusicUrl(), music().volume, loadedSounds()]).toEqual(['b', 0, ['b']]);
});

it('stays silent in the background, and goes on where it was', async () => {
  audio.pauseAll();
  audio.playMusicLoop('a', 'music');
  await loadsDone();
  expect(music().playing).toBe(false);
  audio.resumeAll();
  clock.advance(300);
  // The track already plays, so this must not start it anew, or the 0.3 seconds would be lost.
  audio.resumeAll();
  audio.pauseAll();
  clock.advance(5000);
  audio.resumeAll();
  expect(music().playing).toBe(true);
  expect(music().currentTime).toBeCloseTo(0.3);
});

it('tells when a track has ended, not when it is paused', async () => {
  const ended = vi.fn();
  audio.setMusicComplete(ended);
  // Loaded directly, because playMusicLoop would set loop and the track would not end.
  music().load('a', 'music');
  await loadsDone();
  clock.advance(500);
  director.step(0.1);
  audio.pauseAll();
  director.step(0.1);
  expect(ended).not.toHaveBeenCalled();
  audio.resumeAll();
  clock.advance(600);
  // 500 and 600 ms carry the track past its one second. The further steps show that the end is
  // told once.
  for (let i = 0; i < 3; i++) director.step(0.1);
  expect(ended).toHaveBeenCalledTimes(1);
});

it('plays effects only once they are switched on', async () => {
  const play = vi.spyOn(audio.node.get(AudioEffect)!, 'playOneShot');
  const played = vi.fn();
  audio.playEffect('click', 'music', played);
  audio.effectOn();
  audio.playEffect('click', 'music', played);
  audio.playEffect('missing', 'music', played);
  await loadsDone();
  expect(play).toHaveBeenCalledTimes(1);
  expect(played).toHaveBeenCalledTimes(1);
});

// The second row has a value of the wrong type, the third is no JSON; both leave the defaults.
it.each([
  ['{"volume_music":0.2,"switch_effect":false}', 0.2, false],
  ['{"volume_music":"loud"}', 1, true],
  ['{broken', 1, true],
])('takes from the store what can be used: %s', (stored, volume, switchEffect) => {
  core.storage.set('game_audio', stored);
  audio.load();
  expect([audio.volumeMusic, music().volume, audio.switchEffect]).toEqual([volume, volume, switchEffect]);
});
