import { core } from '../../../core/core';
import { SubscribeType } from '../../../names/hosts/host';
import { hostSettings } from '../../sdk/hostSettings';
import { SdkManager } from '../../sdk/SdkManager';
import type { PageAnswer, Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { ReportingSdk } from './ReportingSdk';

enum Verdict {
  neither = 0,
  agreed = 1,
  refused = 2,
}

/** The player has switched all such messages off. */
const SWITCHED_OFF = 20004;

/** Hosts with a share menu, and with messages that a player can agree to get. */
export abstract class SubscribingSdk extends ReportingSdk {
  override enterServer(): void {
    super.enterServer();
    SdkManager.Instance.subcribeData.getSubcribeInfo();
  }

  override mediaReport(item: string): void {
    this.sdk.mediaReport({ reportType: 'me', event_name: 'view_content', item });
  }

  override setShare(onDone?: () => void): void {
    const menu = { title: '踢出一脚好球', imageUrl: hostSettings.shareImage };
    this.sdk.call('setShare', { ...menu, showShareItems: ['wechatFriends', 'wechatMoment'] }, onDone);
  }

  override subscribe(type: SubscribeType, onResult?: Result<number>): void {
    const { subcribeData } = SdkManager.Instance;
    const tmplIds =
      type === SubscribeType.Activity ? subcribeData.activityIds : [subcribeData.getSubcribeId(type) ?? ''];
    core.log.info('[sdk][subscribe]开始订阅 {}', JSON.stringify({ tmplIds }));
    this.sdk.call('showSubscribe', { tmplIds }, answer => {
      core.log.info('[sdk][subscribe]展示结果 {}', JSON.stringify(answer));
      const verdict = verdictOn(tmplIds, answer);
      onResult?.(verdict);
      if (verdict === Verdict.agreed) subcribeData.acceptSubscribe(type);
    });
  }

  override cancelSubscribe(type: SubscribeType, onDone?: () => void): void {
    SdkManager.Instance.subcribeData.cancelSubscribe(type, onDone);
  }

  override checkUserSubscribe(record: Fields = {}, onResult?: Result): void {
    this.sdk.call('checkUserSubscribe', record, onResult);
  }
}

function verdictOn(templates: readonly string[], { code, data }: PageAnswer): Verdict {
  if (code !== 0) return code === SWITCHED_OFF ? Verdict.refused : Verdict.neither;
  const words = templates.map(template => (data as Record<string, string> | undefined)?.[template]);
  if (words.includes('accept')) return Verdict.agreed;
  return words.includes('reject') ? Verdict.refused : Verdict.neither;
}
