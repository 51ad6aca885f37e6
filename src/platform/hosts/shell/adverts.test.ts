import { expect, it } from 'vitest';
import { core } from '../../../core/core';
import { slots } from '../../../core/slots';
import { User } from '../../../model/User';
import { SdkManager } from '../../sdk/SdkManager';
import { AndSdk } from './AndSdk';
import { BXPlatformSDK as AndroidShell } from './BXAndroidSDK';
import { BXPlatformSDK as IosShell } from './BXIOSSDK';
import { IosSdk } from './IosSdk';

Object.assign(core, { log: { info: () => {} } });
for (const owner of [SdkManager, User]) Object.assign(owner, { instance: {} });

const REWARD = '{"type":"showAdReward","event":"serverRewardDidSucceed"}';

it.each([
  ['Android', () => new AndSdk(new AndroidShell()), 'CallRewardedAd'],
  ['iOS', () => new IosSdk(new IosShell()), 'CallPerformFeature'],
])('rewards an advert once on %s, also when an error came first', (_host, makeSdk, result) => {
  const answers: boolean[] = [];
  let tell = (_name: string, _text: string) => {};
  slots.shell = {
    send: () => {},
    on: () => {},
    off: () => {},
    onResult: listener => {
      tell = listener;
    },
  };
  makeSdk().showRewardedVideoAd(1, isWatched => answers.push(isWatched));
  tell(`${result}Fail`, '{"type":"showAdReward"}');
  for (let times = 0; times < 2; times++) tell(`${result}Success`, REWARD);
  expect(answers).toEqual([false, true]);
});
