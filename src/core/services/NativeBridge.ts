/** A message from the native shell: its `action` names the listener that receives it. */
export interface NativeMessage {
  action: string;
  [field: string]: unknown;
}

/** Talks to the native shell of the Android, iOS and HarmonyOS builds. Elsewhere nothing arrives and nothing is sent. */
export interface NativeBridge {
  init(): void;
  /** The one listener for messages that have none of their own. */
  setNativeCallbackListener(listener: (message: NativeMessage) => void): void;
  callNative(action: string, params?: Record<string, unknown>): void;
}
