import { platform } from '../../engine/platform/current';
import type { HttpResponse } from '../../engine/platform/Platform';
import { HttpMethod } from './HttpResult';

/** Why a request failed. */
export enum HttpEvent {
  NO_NETWORK = 'http_request_no_network',
  UNKNOWN_ERROR = 'http_request_unknown_error',
  TIMEOUT = 'http_request_timout',
}

export class HttpReturn {
  isSucc = false;
  /** The parsed reply, or its bytes where bytes were asked for. */
  res: unknown;
  err?: HttpEvent;
}

type Callback = (result: HttpReturn) => void;
type Params = Record<string, unknown>;

interface Call {
  method: HttpMethod;
  name: string;
  params?: Params;
  wantsBytes?: boolean;
}

/** Requests below one base address. One that is still under way is not sent a second time. */
export class HttpRequest {
  server = 'http://127.0.0.1/';
  /** In milliseconds. */
  timeout = 10000;
  private readonly header = new Map<string, string>();
  /** The parameters of each request under way, by its full address. */
  private readonly pending = new Map<string, { params: string }>();

  addHeader(name: string, value: string): void {
    this.header.set(name, value);
  }

  get(name: string, callback?: Callback, params?: Params): void {
    this.send({ method: HttpMethod.GET, name, params }, callback);
  }

  post(name: string, callback?: Callback, params?: Params): void {
    this.send({ method: HttpMethod.POST, name, params }, callback);
  }

  getByArraybuffer(name: string, callback?: Callback, params?: Params): void {
    this.send({ method: HttpMethod.GET, name, params, wantsBytes: true }, callback);
  }

  getAsync(name: string, params?: Params): Promise<HttpReturn> {
    return this.sendAsync({ method: HttpMethod.GET, name, params });
  }

  postAsync(name: string, params?: Params): Promise<HttpReturn> {
    return this.sendAsync({ method: HttpMethod.POST, name, params });
  }

  getAsyncByArraybuffer(name: string, params?: Params): Promise<HttpReturn> {
    return this.sendAsync({ method: HttpMethod.GET, name, params, wantsBytes: true });
  }

  /** Lets go of a request: its answer reaches nobody. */
  abort(name: string): void {
    this.pending.delete(this.server + name);
  }

  private sendAsync(call: Call): Promise<HttpReturn> {
    return new Promise(resolve => {
      if (!this.send(call, resolve)) resolve(failed(HttpEvent.UNKNOWN_ERROR));
    });
  }

  /** False when the request was refused. */
  private send({ method, name, params, wantsBytes }: Call, callback?: Callback): boolean {
    if (!name) {
      console.error('请求地址不能为空');
      return false;
    }
    const address = /^http/i.test(name) ? name : this.server + name;
    const content = params ? paramText(params) : '';
    const url = content ? `${address}${address.includes('?') ? '&' : '?'}${content}` : address;
    if (this.pending.get(url)?.params === content) {
      console.warn(`地址【${url}】已正在请求中，不能重复请求`);
      return false;
    }
    const ticket = { params: content };
    this.pending.set(url, ticket);
    const isPost = method === HttpMethod.POST;
    platform()
      .http.send({
        method,
        url: isPost ? address : url,
        headers: Object.fromEntries(this.header),
        body: isPost ? content : undefined,
        timeout: wantsBytes ? 0 : this.timeout,
      })
      .then(response => {
        if (this.pending.get(url) !== ticket) return;
        this.pending.delete(url);
        callback?.(resultOf(response, wantsBytes));
      });
    return true;
  }
}

function resultOf(response: HttpResponse, wantsBytes = false): HttpReturn {
  if (response.error === 'timeout') return failed(HttpEvent.TIMEOUT);
  if (response.status === 0 || response.status === 500) return failed(HttpEvent.NO_NETWORK);
  if (response.status !== 200) return failed(HttpEvent.UNKNOWN_ERROR);
  try {
    const result = new HttpReturn();
    result.res = wantsBytes ? response.bytes : JSON.parse(response.text);
    result.isSucc = true;
    return result;
  } catch {
    return failed(HttpEvent.UNKNOWN_ERROR);
  }
}

function failed(err: HttpEvent): HttpReturn {
  return Object.assign(new HttpReturn(), { err });
}

/** A record inside the parameters stands for its own members. */
function paramText(params: Params): string {
  return Object.entries(params)
    .flatMap(([name, value]) => (typeof value === 'object' && value ? Object.entries(value) : [[name, value]]))
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}
