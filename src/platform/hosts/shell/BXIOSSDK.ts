import { BRIDGE_OPERATIONS, BridgeWrapper } from './BridgeWrapper';
import { oneWay } from './ShellWrapper';

/** The publisher's SDK in the iOS shell. A login and a change of account are cancelled under one name. */
export class BXPlatformSDK extends BridgeWrapper {
  protected readonly operations = {
    ...BRIDGE_OPERATIONS,
    init: [['CallInitSuccess']],
    login: [['CallLoginSuccess'], ['CallLoginCancel']],
    changeAccount: [['CallLoginCancel']],
    getAgeAppropriateIcon: [['CallAgeAppropriateIconSuccess']],
    share: [['CallShareSuccess'], ['CallShareFail']],
    queryProductDetails: [['CallQueryProductDetailsSuccess']],
    openVideoLive: [['OnLiveVideoOpenSuccess']],
    closeVideoLive: [['OnLiveVideoCloseSuccess']],
    setCallAuthResultCheckFail: [['CallAuthResultCheckFail']],
    ...oneWay('startAppReview'),
  };

  protected override methodOf(operation: string): string {
    return operation.charAt(0).toUpperCase() + operation.slice(1);
  }
}
