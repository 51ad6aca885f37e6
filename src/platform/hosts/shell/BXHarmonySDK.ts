import { core } from '../../../core/core';
import { slots } from '../../../core/slots';
import type { Fields } from '../reports';
import { type Receivers, readFields, ShellWrapper } from './ShellWrapper';

/** The edition of the SDK in the shell. */
export enum BXSDKType {
  SDK_TYPE_UNKNOWN = 0,
  SDK_TYPE_CHINA = 1,
  SDK_TYPE_OVERSEAS = 2,
}

/** Each operation's message, and the results of its callbacks. Listeners send none. */
const MESSAGES: Record<string, [message: string, ...Receivers]> = {
  getSDKType: ['SDK_GET_TYPE', ['CallSetSDKType']],
  init: ['SDK_INIT', ['CallInitSuccess'], ['CallInitFail']],
  login: ['SDK_LOGIN', ['CallLoginSuccess'], ['CallLoginFail', 'CallLoginCancel']],
  pay: ['SDK_PAY', ['CallPaySuccess'], ['CallPayFail', 'CallPayCancel']],
  changeAccount: ['SDK_CHANGE_ACCOUNT', ['CallChangeAccountFail']],
  createRole: ['SDK_CREATE_ROLE'],
  submitRole: ['SDK_SUBMIT_ROLE'],
  upgradeRole: ['SDK_UPGRADE_ROLE'],
  showExitDialog: ['SDK_SHOW_EXIT_DIALOG', ['CallExitConfirm'], ['CallExitCancel']],
  showUserAgreementDialog: ['SDK_SHOW_USER_AGREEMENT_DIALOG'],
  getAgeAppropriateIcon: [
    'SDK_GET_AGE_APPROPRIATE_ICON_URL',
    ['CallGetAgeAppropriateIconUrlSuccess', 'CallGetAgeAppropriateIconUrlFail'],
  ],
  showAgeAppropriateDialog: ['SDK_SHOW_AGE_APPROPRIATE_DIALOG'],
  getAppConfig: ['SDK_GET_GAME_CONFIG', ['CallGetGameConfigSuccess']],
  openWebUrl: ['SDK_OPEN_WEB_URL'],
  unBind: ['SDK_UNBIND'],
  isBind: ['SDK_IS_BIND', ['CallBindSuccess', 'CallBindFail']],
  track: ['SDK_TRACK'],
  getLoginList: ['SDK_GET_LOGIN_LIST', ['CallGetLoginListSuccess', 'CallGetLoginListFail']],
  policy: ['SDK_POLICY', ['CallPolicySuccess'], ['CallPolicyFail']],
  jumpComment: ['SDK_JUMP_COMMENT', ['CallJumpCommentSuccess'], ['CallJumpCommentFail']],
  showRewardedAd: ['SDK_SHOW_REWARD_AD', ['CallShowAdRewardSuccess'], ['CallShowAdRewardFail']],
  setChangeAccountListener: ['', ['CallChangeAccountSuccess']],
  setLogoutSuccessCallback: ['', ['CallLogout']],
  setPushMessageCallback: ['', ['CallPushTransmitMessage']],
};

/** The publisher's SDK in the HarmonyOS shell. A result comes as a message's reply, or later through a global function. */
export class BXPlatformSDK extends ShellWrapper {
  protected readonly operations = Object.fromEntries(
    Object.entries(MESSAGES).map(([name, [, ...results]]) => [name, results]),
  );
  private sdkType = BXSDKType.SDK_TYPE_UNKNOWN;

  set(): void {
    Object.assign(globalThis, { __nativeBXSDK: (text: string) => this.handleCallBack(text) });
  }

  /** What is known now; the shell's answer counts from the next call on. */
  getSDKType(): BXSDKType {
    this.call('getSDKType', null, text => {
      this.sdkType = (readFields(text).type as BXSDKType | undefined) ?? this.sdkType;
    });
    return this.sdkType;
  }

  handleCallBack(envelope: string): void {
    const { methodName, params } = readFields(envelope);
    if (typeof methodName === 'string') this.receive(methodName, String(params ?? ''));
  }

  protected send(operation: string, params: Fields | null): void {
    const [message, , failures] = MESSAGES[operation]!;
    const fail = (error: unknown) => {
      core.log.info('bxsdk:{}', error);
      if (failures?.[0]) this.receive(failures[0], '');
    };
    // An advert's reply only says that it has begun.
    const take = (reply: string) => operation !== 'showRewardedAd' && this.handleCallBack(reply);
    slots.shell?.postMessage?.(message, params ? JSON.stringify(params) : '').then(take, fail);
  }
}
