import { Config } from '../../core/config/Config';
import { SdkConfig } from '../../core/config/SdkConfig';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { toError } from '../../core/log/stackText';
import { getText } from '../../core/text/LanguageMgr';
import type { Reply } from '../../net/connection/Reply';
import { Network } from '../../net/Network';
import type { ServerRecord } from '../entry/ServerRecord';
import type { SdkSession } from './SdkSession';

/** Seconds between two looks whether the configuration, which holds the addresses, has come. */
const CONFIG_WAIT = 0.5;
/** Seconds before a payment that could not be confirmed is confirmed again: at first, and at most. */
const CONFIRM_PAUSE = 5;
const LONGEST_PAUSE = 60;
/** Storage key of the addresses that confirm what is paid, until they have answered. */
const UNCONFIRMED = 'unconfirmedPayments';

type Answer = (reply: Reply | null) => void;

/** What the login gateways are asked in the name of the host's account. */
export class SdkGateway {
  private userRequests = 0;
  private serverLogins = 0;

  constructor(private readonly session: SdkSession) {
    // Who has paid and got nothing closes the game and starts it again.
    if (SdkConfig.isBR) for (const url of unconfirmed()) whenConfigured(() => confirmPayment(url));
  }

  /** Turns the host's token into the game's user. An account that the gateway refuses stays without one. */
  getServerUserId(done: (isAnswered: boolean) => void): void {
    const { session } = this;
    const request = ++this.userRequests;
    if (SdkConfig.isBR) session.yx = '';
    whenConfigured(() =>
      this.askUserId(reply => {
        // The player may have changed the account meanwhile.
        if (request !== this.userRequests) return;
        const { userId = '', yx = '' } = reply?.state === 1 ? reply.data : {};
        if (reply) Object.assign(session, { serverUserId: userId, yx });
        if (SdkConfig.isCN) done(reply !== null);
      }),
    );
    // The overseas gateway gives nothing that the server list needs.
    if (SdkConfig.isBR) done(true);
  }

  /** Logs in to a server. Exactly one of the callbacks runs; after a failure the player has been told why. */
  readonly loginServer = (server: ServerRecord, onOk: () => void, onFail: () => void = () => {}): void => {
    const { session } = this;
    const login = ++this.serverLogins;
    const { serverId, serverName, ip, port, host } = server;
    core.log.info('[sdk] loginServer {}', JSON.stringify(server));
    Object.assign(session, { serverId, curServerId: serverId, serverName, ip, port, host });
    const { yx, sdkToken, cid, sdkUserId } = session;
    const { pid, gid } = session.sdk;
    const config = Config.Instance;
    const { platform } = config;
    const url = config.linkLoginUrl(pid, gid, yx, platform, sdkToken, serverId, host, ip, port, cid, sdkUserId);
    ask(url, reply => {
      if (reply?.state && reply.data?.gateway) {
        session.serverInfo = reply.data;
        return onOk();
      }
      // Who has pressed again meanwhile waits for the answer to that.
      if (login === this.serverLogins) gcore.uiMgr.toast(reply?.data?.msg || getText('text00788'));
      // There are many reasons for this. If the gateway knows no user either, the token has run out: the host logs in anew.
      if (reply)
        this.askUserId(user => {
          if (user && user.state !== 1 && session.sdkToken === sdkToken) session.loginSdkFinish = false;
        });
      onFail();
    });
  };

  /** Confirms a payment, which only the overseas edition needs. */
  readonly paySdk = (orderId: string, playerId: string): void => {
    if (!SdkConfig.isBR) return;
    whenConfigured(() => {
      const url = Config.Instance.linkPayUrl(orderId, playerId);
      core.storage.set(UNCONFIRMED, [...unconfirmed(), url]);
      confirmPayment(url);
    });
  };

  private askUserId(answer: Answer): void {
    const { sdk, sdkToken, sdkUserId } = this.session;
    const [pid, gid] = SdkConfig.isCN ? [sdk.pid, sdk.gid] : ['', ''];
    ask(Config.Instance.linkGetUserIdUrl(pid, gid, sdkToken, sdkUserId), answer);
  }
}

function unconfirmed(): string[] {
  const stored = core.storage.getJson<string[]>(UNCONFIRMED, []);
  return Array.isArray(stored) ? stored : [];
}

/** What is paid must be delivered: a line that is away is waited for. A gateway that is gone is asked ever less often. */
function confirmPayment(url: string, pause = CONFIRM_PAUSE): void {
  const next = Math.min(2 * pause, LONGEST_PAUSE);
  const again = () => core.scheduler.delayTask(() => confirmPayment(url, next), pause);
  const confirmed = () =>
    core.storage.set(
      UNCONFIRMED,
      unconfirmed().filter(each => each !== url),
    );
  void Network.Instance.httpSend(url, confirmed, true, again);
}

function whenConfigured(action: () => void): void {
  if (gcore.config.isInit) return action();
  core.log.info('[sdk] waiting for the configuration');
  core.scheduler.delayTask(() => whenConfigured(action), CONFIG_WAIT);
}

/** Answers null when no reply could be had. */
function ask(url: string, answer: Answer): void {
  const read = (text: string): Reply | null => {
    try {
      return JSON.parse(text);
    } catch (error) {
      core.log.error(toError(error), '[sdk] the gateway has not answered with a reply');
      return null;
    }
  };
  Network.Instance.httpSend(
    url,
    text => answer(read(text)),
    true,
    () => answer(null),
  );
}
