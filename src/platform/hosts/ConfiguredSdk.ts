import { AdType } from '../../names/hosts/AdType';
import { BaseSdk } from '../sdk/BaseSdk';
import { hostSettings } from '../sdk/hostSettings';

/** An adapter with the ids and keys of its host's settings. */
export class ConfiguredSdk extends BaseSdk {
  readonly adIds = hostSettings.adIds;
  readonly extendIds = hostSettings.extendIds;

  constructor(isApple = false) {
    super();
    const { gid, pid, applePid, normalKey, payKey, secret_key, user_action_set_id, appId } = hostSettings;
    Object.assign(this, {
      gid,
      pid: (isApple && applePid) || pid,
      normalKey,
      payKey,
      secret_key,
      user_action_set_id,
      appId,
    });
  }

  /** Kinds without a unit of their own use that of the draws. */
  getAdId(adType: AdType): string | undefined {
    return this.adIds[adType] ?? this.adIds[AdType.Draw];
  }
}
