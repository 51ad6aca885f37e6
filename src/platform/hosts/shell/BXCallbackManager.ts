import type { Fields } from '../reports';
import { readFields, type ShellResult } from './ShellWrapper';

/** Its results come one after another, as the advert goes on. */
const KEPT_TYPE = 'showAdReward';

/** The shell answers all its features under the same two names: the `type` in the text says who has asked. */
export class BXCallbackManager {
  private readonly callbackMap = new Map<unknown, ShellResult>();

  putFunction(params?: Fields | null, callback?: ShellResult): void {
    if (params?.type && callback) this.callbackMap.set(params.type, callback);
  }

  getFunction(text: string): ShellResult | undefined {
    const { type } = readFields(text);
    const callback = this.callbackMap.get(type);
    if (type !== KEPT_TYPE) this.callbackMap.delete(type);
    return callback;
  }
}
