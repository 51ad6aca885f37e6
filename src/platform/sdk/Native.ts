import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { SdkConfig } from '../../core/config/SdkConfig';
import { Logger } from '../../core/log/Logger';
import { toError } from '../../core/log/stackText';
import type { NativeMessage } from '../../core/services/NativeBridge';
import { slots } from '../../core/slots';
import { maskSecrets } from '../../net/maskSecrets';

type Listener = (message: NativeMessage) => void;
type Fields = Record<string, unknown>;

const FROM_SHELL = 'callByNative';
const TO_SHELL: Partial<Record<Platform, string>> = {
  [Platform.iOS]: 'callNativeQuilo',
  [Platform.Android]: 'callNative',
};
const HARMONY_CLASS = 'entry/src/main/ets/NativeBridge';
const HARMONY_METHOD = 'entry/onScriptFromJs';

/** Carries JSON messages between the game and the shell of a native build. Without a shell it is silent. */
export class Native {
  private static readonly listenerMap = new Map<string, Listener>();
  private static listener?: Listener;
  private static callbackId = 0;

  static init(): void {
    slots.shell?.on(FROM_SHELL, text => Native.hear(text, 'native call'));
    if (SdkConfig.isCN && Config.Instance.platform === Platform.HarmonyOS)
      Object.assign(globalThis, {
        callByNativeHarmonyOS: (text: string) => Native.hear(text, 'HarmonyOS native call'),
      });
  }

  /** Writes the action into the record that it sends. */
  static callNative(action: string, record: Fields = {}): void {
    record.action = action;
    const host = Config.Instance.platform;
    if (SdkConfig.isCN && host === Platform.HarmonyOS) return callHarmony(action, record);
    const event = TO_SHELL[host] ?? (SdkConfig.isBR ? TO_SHELL.android : undefined);
    if (!event || !slots.shell) return;
    const text = JSON.stringify(record);
    Logger.info('[Native args], {}', maskSecrets(text));
    slots.shell.send(event, text);
  }

  /** For messages that came by another road, as some publisher SDKs bring them. */
  static callByNative(text: string): void {
    Native.receive(text, 'native call');
  }

  /** One listener an action: a later one takes the place of an earlier one. */
  static addCallbackListener(action: string, listener: Listener): void {
    Native.listenerMap.set(action, listener);
  }

  static removeCallbackListener(action: string): void {
    Native.listenerMap.delete(action);
  }

  /** For messages whose action has no listener. */
  static setNativeCallbackListener(listener: Listener): void {
    Native.listener = listener;
  }

  /** Completes with the shell's answer. */
  static callNativeSync(action: string, record: Fields = {}): Promise<string> {
    const { shell } = slots;
    if (!shell) return Promise.reject(new Error(`There is no shell to answer ${action}.`));
    const id = String(++Native.callbackId);
    return new Promise(done => {
      shell.on(id, text => {
        shell.off(id);
        done(text);
      });
      shell.send('callNativeSync', JSON.stringify(Object.assign(record, { action, callbackId: id })));
    });
  }

  static addNativeEventListener(event: string, listener: (text: string) => void): void {
    slots.shell?.on(event, listener);
  }

  static removeNativeEventListener(event: string): void {
    slots.shell?.off(event);
  }

  static removeAllNativeEventListener(): void {
    Native.listenerMap.clear();
    slots.shell?.off();
  }

  private static hear(text: string, road: string): void {
    Logger.info('{} succ. echo:{}', road, maskSecrets(text));
    Native.receive(text, road);
  }

  /** One bad message or listener must not stop those that follow. */
  private static receive(text: string, road: string): void {
    try {
      const message: NativeMessage = JSON.parse(text);
      (Native.listenerMap.get(message.action) ?? Native.listener)?.(message);
    } catch (error) {
      Logger.error(toError(error), '{} error. echo:{}', road, maskSecrets(text));
    }
  }
}

function callHarmony(action: string, record: Fields): void {
  const { shell } = slots;
  if (!shell?.callStatic) return Logger.error('[Native callHarmonyOS] there is no way to the shell');
  const content = JSON.stringify(record);
  shell.callStatic(HARMONY_CLASS, HARMONY_METHOD, JSON.stringify([action, content]), true);
  const shown = `${action} ${maskSecrets(content)}`;
  Logger.info('[Native callHarmonyOS] fileName:{} funcName:{} paramStr:{}', HARMONY_CLASS, HARMONY_METHOD, shown);
}
