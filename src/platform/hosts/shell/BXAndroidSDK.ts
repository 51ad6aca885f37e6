import { BRIDGE_OPERATIONS, BridgeWrapper } from './BridgeWrapper';
import { oneWay } from './ShellWrapper';

/** The publisher's SDK in the Android shell. */
export class BXPlatformSDK extends BridgeWrapper {
  protected readonly operations = {
    ...BRIDGE_OPERATIONS,
    init: [['CallInitSuccess'], ['CallInitFail']],
    login: [['CallLoginSuccess'], ['CallLoginFail']],
    changeAccount: [['CallChangeAccountFail']],
    showExitDialog: [['CallExitConfirm'], ['CallExitCancel']],
    getAgeAppropriateIcon: [['CallAgeAppropriateIconSuccess', 'CallAgeAppropriateIconFail']],
    share: [['CallShareSuccess'], ['CallShareFail', 'CallShareCancel']],
    showRewardedAd: [['CallRewardedAdSuccess'], ['CallRewardedAdFail', 'CallRewardedAdCancel']],
    startAppReview: [['CallAppReviewSuccess'], ['CallAppReviewFail']],
    queryProductDetails: [['CallQueryProductDetailsSuccess'], ['CallQueryProductDetailsFail']],
    openVideoLive: [['CallLiveVideoOpenSuccess', 'CallLiveVideoOpenFail']],
    closeVideoLive: [['CallLiveVideoCloseSuccess', 'CallLiveVideoCloseFail']],
    setPushMessageCallback: [['CallPushTransmitMessage']],
    setLiveVideoVoiceChange: [['CallLiveVideoVoiceChange']],
    setLiveRadioVoiceChange: [['CallLiveRadioVoiceChange']],
    ...oneWay('showAuthResultCheckDialog', 'reportCustomEvent'),
  };
}
