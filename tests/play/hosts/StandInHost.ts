import type { NativeShell } from '../../../src/core/services/NativeShell';
import { slots } from '../../../src/core/slots';

/** How a host answers what the player is asked. */
export type Mood = 'willing' | 'refusing' | 'silent';

type Fields = Record<string, unknown>;
type Callback = (answer?: unknown) => void;

const ACCOUNT = { token: 'host-token', userId: 'host-user', userName: '客人' };

/** What a shell answers to each method or message when the player agrees, and when he does not. */
const SHELL_RESULTS: [RegExp, agreed: string, refused?: string][] = [
  [/^(init|SDK_INIT)$/i, 'CallInitSuccess'],
  [/^getAppConfig$/i, 'CallConfigSuccess'],
  [/^SDK_GET_GAME_CONFIG$/, 'CallGetGameConfigSuccess'],
  [/^login$/, 'CallLoginSuccess', 'CallLoginFail'],
  [/^(Login|SDK_LOGIN)$/, 'CallLoginSuccess', 'CallLoginCancel'],
  [/^(SDK_)?pay$/i, 'CallPaySuccess', 'CallPayFail'],
  [/^showRewardedAd$/, 'CallRewardedAdSuccess', 'CallRewardedAdCancel'],
  [/^SDK_SHOW_REWARD_AD$/, 'CallShowAdRewardSuccess', 'CallShowAdRewardFail'],
  [/^PerformFeature$/, 'CallPerformFeatureSuccess', 'CallPerformFeatureFail'],
];

/** What the store of the overseas edition asks for its one known product. */
const STORE_PRODUCT = { productId: 'recharge_6', price: 'R$ 4,90', priceNumber: 4.9, currency: 'BRL' };

/** What a shell answers to the game's own actions. Those with a `state` are the overseas SDK's, which asks the player. */
const SHELL_ANSWERS: Record<string, Fields> = {
  getInitState: { initState: '0' },
  getClientInfo: { appVersion: '1.0.10', channelId: 'store' },
  initBRSdk: { state: '1', initState: '1' },
  loginBRSdk: { state: '1', userId: ACCOUNT.userId, nickname: ACCOUNT.userName, accessToken: ACCOUNT.token },
  logoutBRSdk: { state: '1' },
  getSkuListBRSdk: { state: '1', skuList: JSON.stringify([STORE_PRODUCT]) },
  payBRSdk: { state: '1' },
  showRewardedAdBRSdk: { state: '1' },
};

/** Stands in for whatever a host puts around the game: the publisher's object, the host's own, and a native shell. */
export class StandInHost {
  mood: Mood = 'willing';
  /** What the game has asked for, oldest first. */
  readonly calls: { name: string; record: Fields }[] = [];
  private readonly listeners = new Map<string, (text: string) => void>();
  private readonly onShow = new Set<Callback>();
  private advert?: { onClose: Callback; onError?: Callback };

  /** @param later has an answer come after the call, as every host's does */
  constructor(private readonly later: (answer: () => void) => void) {}

  asked(name: RegExp): Fields[] {
    return this.calls.filter(call => name.test(call.name)).map(call => call.record);
  }

  /** Something that the host tells unasked. */
  tell(event: string, what: unknown): void {
    if (event === 'show') for (const listener of this.onShow) listener(what);
    else (this.listeners.get(event) as Callback | undefined)?.(what);
  }

  /** @param offers what this host has besides what all have */
  surroundPage(offers: object = {}): void {
    const host = { ...this.hostApi(), ...offers };
    Object.assign(globalThis, { BXSDK: this.publisher(), wx: host, tt: host, my: host, ks: host, bl: host });
  }

  surroundApp(files?: NativeShell['files']): void {
    let onResult = (_name: string, _text: string) => {};
    const toHarmony = (methodName: string, params: string) =>
      Reflect.get(globalThis, '__nativeBXSDK')(JSON.stringify({ methodName, params }));
    slots.shell = {
      files,
      on: (event, listener) => void this.listeners.set(event, listener),
      off: () => {},
      send: (_event, text) => this.answerAction(JSON.parse(text)),
      callStatic: (_class, _method, params) => this.answerAction(JSON.parse(JSON.parse(params)[1])),
      onResult: listener => {
        onResult = listener;
      },
      callMethod: (method, text) => this.answerMethod(method, text, onResult),
      postMessage: async (message, text) => {
        this.answerMethod(message, text, toHarmony);
        return '';
      },
    };
  }

  private decide(agree: () => void, refuse: () => void): void {
    if (this.mood !== 'silent') this.later(this.mood === 'willing' ? agree : refuse);
  }

  private answerAction(record: Fields): void {
    const { action, orderId } = record;
    this.calls.push({ name: String(action), record });
    const answer = SHELL_ANSWERS[String(action)];
    if (!answer) return;
    const say = (fields: Fields) => () => this.tell('callByNative', JSON.stringify({ action, orderId, ...fields }));
    if (answer.state && action !== 'initBRSdk') this.decide(say(answer), say({ state: '0' }));
    else this.later(say(answer));
  }

  private answerMethod(name: string, text: string, result: (name: string, text: string) => void): void {
    const record: Fields = JSON.parse(text || 'null') ?? {};
    this.calls.push({ name, record });
    const [, agreed, refused] = SHELL_RESULTS.find(([names]) => names.test(name)) ?? [];
    if (!agreed) return;
    const good = {
      ...ACCOUNT,
      gameId: 'local',
      partnerId: 'app',
      type: record.type,
      audioEvent: 0,
      event: 'serverRewardDidSucceed',
    };
    const agree = () => result(agreed, JSON.stringify(good));
    if (refused) this.decide(agree, () => result(refused, JSON.stringify({ type: record.type })));
    else this.later(agree);
  }

  /** Hosts may report an error, and play the advert all the same. */
  private playAdvert(): void {
    const close = (isEnded: boolean) => () => {
      this.advert?.onError?.({ errMsg: 'no advert', errCode: 1 });
      this.advert?.onClose({ isEnded });
    };
    this.decide(close(true), close(false));
  }

  private publisher(): object {
    const login = {
      token: ACCOUNT.token,
      user: { uid: ACCOUNT.userId, uname: ACCOUNT.userName },
      gid: 'local',
      pid: 'h5',
    };
    const decided = (good: unknown, bad: unknown) => (_record: Fields, done: Callback) =>
      this.decide(
        () => done(good),
        () => done(bad),
      );
    const operations: Record<string, (...args: never[]) => void> = {
      init: (_record: Fields, done: Callback) =>
        this.later(() => done({ data: { query: { parevent: 'appoint', parname: '朋友' } } })),
      login: (first: Fields | Callback, onOk: Callback, onFail?: Callback) =>
        this.decide(
          () => (typeof first === 'function' ? first : onOk)(login),
          () => onFail?.('no'),
        ),
      pay: (_order: Fields, onOk: Callback, onFail: Callback) => this.decide(onOk, onFail),
      share: decided({ state: 1 }, { state: 0 }),
      addShortcut: decided({ state: 1 }, { state: 0 }),
      external: decided({ isEnded: true }, { isEnded: false }),
      showSubscribe: decided(
        { code: 0, data: { 'activity-start': 'reject', 'activity-end': 'accept' } },
        { code: 20004 },
      ),
      createRewardedVideoAd: (advert: { onClose: Callback; onLoad: Callback }, done: Callback) => {
        this.advert = advert;
        done({ data: {} });
        // Hosts load the next advert as soon as one is shown.
        for (let loads = 0; loads < 2; loads++) this.later(advert.onLoad);
      },
      showRewardedVideoAd: () => this.playAdvert(),
    };
    return this.recording(operations);
  }

  private hostApi(): object {
    const advert = { onClose: (_result?: unknown) => {}, onError: (_error?: unknown) => {} };
    const unit = {
      onClose: (listener: Callback) => Object.assign(advert, { onClose: listener }),
      onError: (listener: Callback) => Object.assign(advert, { onError: listener }),
      show: async () => {
        this.advert = advert;
        this.playAdvert();
      },
    };
    const hasSidebar = ({ success }: { success: Callback }) => success({ isExist: true, available: true });
    return {
      onShow: (listener: Callback) => this.onShow.add(listener),
      offShow: (listener: Callback) => this.onShow.delete(listener),
      checkScene: hasSidebar,
      checkSliderBarIsAvailable: hasSidebar,
      createRewardedVideoAd: () => unit,
    };
  }

  /** Has every operation; those without a row stay silent. */
  private recording(operations: Record<string, (...args: never[]) => void>): object {
    const operation =
      (name: string) =>
      (...args: never[]) => {
        this.calls.push({ name, record: args[0]! });
        operations[name]?.(...args);
      };
    return new Proxy({}, { get: (_target, name) => operation(String(name)) });
  }
}
