/*
 * Posts a signed query about the player and tracks its start and its outcome. Errors of the
 * request and of the parsing end in an event and undefined, so the caller has one case to handle.
 */
import { platform } from '../../../engine/platform/current';
import { BXAnalytics, type Properties } from '../../analytics/BXAnalyticsManager';
import { hostSettings } from '../../sdk/hostSettings';
import { identity } from '../identity';
import type { ServiceReply } from '../records';
import { Requester } from './BXRequester';

const CLIENT_KIND = 'minigame';

/** Asks the service that knows a player's data, and tells the analytics how it went. Answers nothing after any failure. */
export async function askUserInfo<Data>(
  api_name: string,
  dialog_type: string,
  more: Properties = {},
): Promise<Data | undefined> {
  const { pid, gid, token, appKey } = identity;
  const url = `${hostSettings.services.userInfo}/user_info/${api_name}`;
  const call = { api_name, api_url: url.replace(/^\w+:\/\//, ''), dialog_type, ...more };
  // `more` can't replace the fields that follow it. The token is in this body but not in `call`,
  // which goes to the analytics.
  const body = { pid, gid: gid || 0, ...more, dev: CLIENT_KIND, locale: 'zh-cn', time: platform().clock.now(), token };
  let failure = { event: 'api_call_failure', error_type: 'network_error' };
  BXAnalytics.track('api_call_start', call);
  try {
    const text = await Requester.post(url, body, { needSign: true, appKey });
    BXAnalytics.track('api_call_success', { ...call, response_size: text.length });
    // The reply has come, so a throw from reading it is now reported as a parse error and not as a
    // network error.
    failure = { event: 'api_parse_error', error_type: 'parse_error' };
    const { state, data }: ServiceReply<Data> = JSON.parse(text);
    // A state other than 1 answers undefined without a failure event.
    return (state === 1 && data) || undefined;
  } catch (error) {
    BXAnalytics.track(failure.event, {
      ...call,
      error_type: failure.error_type,
      error_message: (error as Error).message,
    });
    return undefined;
  }
}
