import type { Result } from '../page/pageSdk';
import { type Fields, party, power } from '../reports';
import { BACK_FLOW_DAYS, PACKAGE_NAME } from './MiniGameSdk';
import { SubscribingSdk } from './SubscribingSdk';

/** What the quick games of the phone makers have in common, and the two video hosts with them. */
export abstract class QuickGameSdk extends SubscribingSdk {
  protected override readonly txSDK: Fields = {
    secret_key: this.secret_key,
    appid: this.appId,
    backFlowDay: BACK_FLOW_DAYS,
  };
  protected override readonly packageName: string = PACKAGE_NAME;

  protected override strength(): Fields {
    return { ...power(), ...party() };
  }

  /** These hosts can't be relied on to answer: asking counts. */
  override addShortcut(options: object, onResult?: Result<{ state: number }>): void {
    super.addShortcut(options);
    onResult?.({ state: 1 });
  }
}
