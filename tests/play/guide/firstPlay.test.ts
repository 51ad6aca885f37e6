import '../../../server/host/publisher.js';
import { expect, it } from 'vitest';
import { gcore } from '../../../src/core/gcore';
import { User } from '../../../src/model/User';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { playGame } from '../harness/playGame';

const game = playGame({ flags: { isH5Platform: '1' } });

it('leads who plays for the first time from the splash into the main scene, once they agree', async () => {
  await game.tap('prefab_userAgreementWindow/window/btn_yes');
  await game.waitFor('main');
  expect(User.Instance).toMatchObject({ serverName: '绿茵一区', yx: 'local', autoLogin: true });
  expect([SdkManager.Instance.sdkUserId, gcore.config.channelId]).toEqual(['guest', 'local_h5']);
});
