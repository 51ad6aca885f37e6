import { createDecipheriv } from 'node:crypto';
import { register } from '../net/registry';

const bytes = (base64: string) => Buffer.from(base64, 'base64');

/** Opens what a mini-game host has encrypted for the player's session. What can't be opened is answered with nothing. */
register('player@parseWxData', ({ args }) => {
  const [key, iv, sealed] = [args.text('sessionKey'), args.text('iv'), args.text('encryptedData')];
  try {
    const cipher = createDecipheriv('aes-128-cbc', bytes(key), bytes(iv));
    return { originalData: Buffer.concat([cipher.update(bytes(sealed)), cipher.final()]).toString() };
  } catch {
    return {};
  }
});
