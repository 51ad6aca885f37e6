import { createDecipheriv } from 'node:crypto';
import { register } from '../../net/registry';
import { defineSlice } from '../../world/Owner';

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

/** The channel through which a player of Alipay first came. */
export const arrival = defineSlice('arrival', () => ({ alipaySource: '' }));

register('player@setAlipaySource', ({ account, args }) => {
  arrival(account).alipaySource ||= args.text('source', { max: 100 });
  return {};
});
