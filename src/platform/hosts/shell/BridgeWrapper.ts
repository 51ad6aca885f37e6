import { slots } from '../../../core/slots';
import { Native } from '../../sdk/Native';
import type { Fields } from '../reports';
import { BXCallbackManager } from './BXCallbackManager';
import { oneWay, type Receivers, readFields, type ShellResult, ShellWrapper } from './ShellWrapper';

const FEATURE_RESULTS = ['CallPerformFeatureSuccess', 'CallPerformFeatureFail'];

/** What the shells of Android and iOS both offer. */
export const BRIDGE_OPERATIONS: Record<string, Receivers> = {
  pay: [['CallPaySuccess'], ['CallPayFail']],
  getAppConfig: [['CallConfigSuccess']],
  getUserInfo: [['CallGetUserInfo']],
  openRadioLive: [['CallLiveRadioOpenSuccess']],
  closeRadioLive: [['CallLiveRadioCloseSuccess']],
  setChangeAccountListener: [['CallChangeAccountSuccess']],
  setLogoutSuccessCallback: [['CallLogoutSuccess']],
  ...oneWay('performFeature', 'createRole', 'submitRole', 'upgradeRole', 'roleLogout', 'completeTutorial'),
  ...oneWay('showUserAgreementDialog', 'showAgeAppropriateDialog', 'openWebUrl', 'manageAccount'),
  ...oneWay('gameInitStart', 'gameInitSuccess', 'gameHotfixStart', 'gameHotfixSuccess'),
  ...oneWay('gameSplashScreenStart', 'gameSplashScreenSuccess', 'gameServerPageSuccess', 'gameRolePageSuccess'),
  ...oneWay('openCustomerService', 'setSDKLanguage', 'showGameHallHome', 'showGameHallBanner', 'showGameHallBoard'),
};

/** A shell that takes a method's name with a JSON text, and answers in the same form. */
export abstract class BridgeWrapper extends ShellWrapper {
  private readonly features = new BXCallbackManager();

  protected methodOf(operation: string): string {
    return operation;
  }

  set(): void {
    slots.shell?.onResult?.((name, text) => this.route(name, text));
  }

  override call(operation: string, params: Fields | null = null, ...callbacks: (ShellResult | undefined)[]): boolean {
    if (operation === 'performFeature') this.features.putFunction(params, callbacks[0]);
    return super.call(operation, params, ...callbacks);
  }

  protected send(operation: string, params: Fields | null): void {
    slots.shell?.callMethod?.(this.methodOf(operation), JSON.stringify(params));
  }

  /** The shell's own messages come this way, too, once the publisher's SDK holds the bridge. */
  private route(name: string, text: string): void {
    if (FEATURE_RESULTS.includes(name)) this.features.getFunction(text)?.(text, name);
    else if (name !== 'callByNative') this.receive(name, text);
    else if (readFields(text).action) Native.callByNative(text);
  }
}
