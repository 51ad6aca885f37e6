import { Logger } from '../log/Logger';
import { slots } from '../slots';

/** The publisher counts how many logins were asked for. */
const LOGIN_ASKED = ['调起SDK登录', 1002] as const;

/** Begins a login with the publisher's SDK. Exactly one of the callbacks runs; a host without an SDK fails. */
export function startSdkLogin(onDone = () => {}, onFail = () => {}): void {
  const { sdk } = slots;
  if (!sdk) {
    Logger.error('this host has no SDK to log in with');
    return onFail();
  }
  let isOver = false;
  const end = (goOn: () => void) => () => {
    if (isOver) return;
    isOver = true;
    goOn();
  };
  sdk.reportCustomEvent(...LOGIN_ASKED);
  sdk.loginSdk(end(onDone), end(onFail));
}
