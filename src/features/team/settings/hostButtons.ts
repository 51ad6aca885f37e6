import { Platform } from '../../../core/config/Platform';
import { SdkConfig } from '../../../core/config/SdkConfig';
import { User } from '../../../model/User';

/** Hosts that have no agreement window of their own. */
export const WITH_OWN_DOCUMENTS = [
  Platform.Douyin,
  Platform.Kuaishou,
  Platform.Huawei,
  Platform.Vivo,
  Platform.Oppo,
  Platform.Xiaomi,
  Platform.Honor,
  Platform.Hupu,
  Platform.BiliBili,
];

/** Which of the settings' buttons a host has, by their paths below "bg". */
export function buttonsOn(host: Platform): Record<string, boolean> {
  const { isCN, isBR } = SdkConfig;
  const user = User.Instance;
  const isAny = (...hosts: Platform[]) => hosts.includes(host);
  const hasFixedAccount = isAny(...WITH_OWN_DOCUMENTS, Platform.H5Game, Platform.Ali);
  const hasPrivacy = isAny(...WITH_OWN_DOCUMENTS, Platform.H5Game, Platform.Android, Platform.iOS, Platform.Editor);
  return {
    'btnGroup/btn_changeServer': !hasFixedAccount,
    'btnGroup/btn_changeId': !hasFixedAccount && host !== Platform.Wechat,
    'btnGroup/btn_deleteId': host === Platform.iOS && isBR && user.canDeletePlayer,
    'btnGroup/btn_userAgreement': !isAny(Platform.Wechat, Platform.Ali),
    'btnGroup/btn_userPrivate': (isCN && hasPrivacy) || host === Platform.HarmonyOS,
    'btnGroup/btn_gift': !user.isReviewMode(),
    'btnGroup/btn_douyinIMService': host === Platform.Douyin,
    'bottom/btn_listUserInfo': isCN,
    'bottom/btn_list3rdInfo': isCN,
  };
}
