import '../../../server/host/publisher.js';
import { it } from 'vitest';
import { contentSource } from '../../../content';
import type { BundleSource } from '../../../src/engine/assets/BundleSource';
import { playGame } from '../harness/playGame';

const read: BundleSource['read'] = async (bundle, path, kind) => {
  if (path === 'userAgreement/prefab_userAgreementWindow') throw new Error('The network is gone.');
  return contentSource.read(bundle, path, kind);
};
const game = playGame({ flags: { isH5Platform: '1' }, content: { ...contentSource, read } }, /The network is gone/);

it('leads to the login scene, which asks itself, when the splash can not ask for consent', async () => {
  await game.tap('loginsdk/userAgreementWindow/window/btn_yes');
  await game.waitFor('loginsdk/btn_server');
});
