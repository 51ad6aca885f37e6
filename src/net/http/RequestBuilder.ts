import { Logger } from '../../core/log/Logger';
import { platform } from '../../engine/platform/current';
import type { HttpResponse } from '../../engine/platform/Platform';
import { maskSecrets } from '../maskSecrets';
import { HttpMethod, HttpResult } from './HttpResult';

export { HttpMethod, HttpResult };

type HttpCallback = (result: HttpResult) => void;

const TIMEOUT = 10000;
const CONTENT_TYPES = {
  [HttpMethod.GET]: 'application/json',
  [HttpMethod.POST]: 'application/x-www-form-urlencoded',
};

/**
 * One HTTP request: put together, sent once, answered through its callback. Parameters are sent as they are; whoever
 * adds free text encodes it.
 */
export class RequestBuilder {
  private url = '';
  private method = HttpMethod.GET;
  private timeout = TIMEOUT;
  private contentType = '';
  private isJsonData = false;
  private readonly header = new Map<string, string>();
  private readonly params = new Map<string, unknown>();
  private httpCallbackInfo?: { callback: HttpCallback; target: unknown };

  static newBuilder(): RequestBuilder {
    return new RequestBuilder();
  }

  setUrl(url: string): this {
    this.url = url;
    return this;
  }

  setMethod(method: HttpMethod): this {
    this.method = method;
    return this;
  }

  /** In milliseconds. */
  setTimeout(timeout: number): this {
    this.timeout = timeout;
    return this;
  }

  setContentType(contentType: string): this {
    this.contentType = contentType;
    return this;
  }

  addHeader(name: string, value: string): this {
    this.header.set(name, value);
    return this;
  }

  /** A name that is there already keeps its place and gets the new value. */
  addParam(name: string, value: unknown): this {
    this.params.set(name, value);
    return this;
  }

  setCallback(callback: HttpCallback, target: unknown = null): this {
    this.httpCallbackInfo = { callback, target };
    return this;
  }

  /** Sends the parameters as one JSON object. */
  useJson(): this {
    this.isJsonData = true;
    return this;
  }

  getRequestContent(): string {
    if (this.isJsonData) return JSON.stringify(Object.fromEntries(this.params));
    return [...this.params].map(([name, value]) => `${name}=${value}`).join('&');
  }

  send(): void {
    const content = this.getRequestContent();
    const isGet = this.method === HttpMethod.GET;
    const url = isGet && content ? `${this.url}?${content}` : this.url;
    Logger.info('http#start#{}#{}#{}', maskSecrets(url), this.method, isGet ? '' : maskSecrets(content));
    platform()
      .http.send({
        method: this.method,
        url,
        headers: this.headers(),
        body: isGet ? undefined : content,
        timeout: this.timeout,
      })
      .then(response => this.finish(url, response));
  }

  /** Completes with the result, also with that of a failed request. */
  sendAsync(): Promise<HttpResult> {
    return new Promise((resolve, reject) => {
      this.setCallback(resolve);
      try {
        this.send();
      } catch (error) {
        reject(error);
      }
    });
  }

  private headers(): Record<string, string> {
    const isNativePost = this.method === HttpMethod.POST && platform().system.kind === 'native';
    return {
      ...(isNativePost && { 'Accept-Encoding': 'gzip,deflate' }),
      ...Object.fromEntries(this.header),
      'Content-Type': this.contentType || CONTENT_TYPES[this.method],
    };
  }

  private finish(url: string, response: HttpResponse): void {
    const result = resultOf(response);
    const address = maskSecrets(url);
    if (result.isSucc) Logger.info('http#echo#{}#{}#{}', address, response.status, maskSecrets(result.text));
    else if (response.error === 'timeout') Logger.error('http#timeout#{}#{}', address, response.status);
    else Logger.error('http#error#{}#{}', address, response.status);
    this.callBack(result);
  }

  private callBack(result: HttpResult): void {
    try {
      this.httpCallbackInfo?.callback.call(this.httpCallbackInfo.target, result);
    } catch (error) {
      Logger.error(error as Error, 'http#callback');
    }
  }
}

function resultOf({ status, text, error }: HttpResponse): HttpResult {
  const result = new HttpResult();
  result.isSucc = !error && status >= 200 && status < 300;
  if (result.isSucc) {
    result.text = text;
    return result;
  }
  result.err = new Error(`http ${error === 'timeout' ? 'timeout' : 'error'}. status: ${status}`);
  result.text = error === 'timeout' ? 'Timeout' : error || status === 0 ? 'Error' : 'StatusError';
  return result;
}
