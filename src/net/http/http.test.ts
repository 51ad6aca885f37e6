import { beforeEach, expect, it, vi } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { httpResponse } from '../../engine/platform/FetchClient';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import type { HttpResponse, HttpRequest as Request } from '../../engine/platform/Platform';
import { HttpEvent, HttpRequest } from './HttpRequest';
import { HttpMethod, RequestBuilder } from './RequestBuilder';

const out = vi.spyOn(console, 'log').mockImplementation(() => {});
for (const kind of ['error', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

let sent: Request[];
let answer: HttpResponse;
const answerWith = (status: number, text = '', error?: HttpResponse['error']) => {
  answer = httpResponse(status, new TextEncoder().encode(text), error);
};

beforeEach(() => {
  sent = [];
  answerWith(200, 'ok');
  const send = async (request: Request) => {
    sent.push(request);
    return answer;
  };
  setPlatform(new HeadlessPlatform({ http: { send } }));
});

const builder = () => RequestBuilder.newBuilder().setUrl('http://h/x').addParam('a', 1).addParam('b', 'x');

it('puts the parameters of a GET into the address and those of a POST into the body', async () => {
  await builder().sendAsync();
  await builder().setMethod(HttpMethod.POST).setTimeout(500).sendAsync();
  await RequestBuilder.newBuilder().setUrl('http://h/x').sendAsync();
  expect(sent.map(({ url, body, timeout }) => [url, body, timeout])).toEqual([
    ['http://h/x?a=1&b=x', undefined, 10000],
    ['http://h/x', 'a=1&b=x', 500],
    ['http://h/x', undefined, 10000],
  ]);
  expect(sent[1].headers).toEqual({ 'Content-Type': 'application/x-www-form-urlencoded' });
  expect(builder().addParam('a', 2).useJson().getRequestContent()).toBe('{"a":2,"b":"x"}');
});

it.each([
  [204, undefined, true, '', undefined],
  [404, undefined, false, 'StatusError', 'http error. status: 404'],
  [0, 'network', false, 'Error', 'http error. status: 0'],
  [0, 'timeout', false, 'Timeout', 'http timeout. status: 0'],
] as const)('ends a request answered with %d and %s', async (status, error, isSucc, text, message) => {
  answerWith(status, '', error);
  const result = await builder().sendAsync();
  expect([result.isSucc, result.text, result.err?.message]).toEqual([isSucc, text, message]);
});

it('keeps passwords and session ids out of the log', async () => {
  answerWith(200, '{"gateway":{"sessionId":"s3cret"}}');
  const result = await builder().addParam('password', 's3cret').addParam('ip', 1).sendAsync();
  expect(result.text).toContain('s3cret');
  expect(JSON.stringify(out.mock.calls)).not.toContain('s3cret');
});

it('does not send the same request twice at a time, and always answers', async () => {
  const http = new HttpRequest();
  http.server = 'http://h/';
  answerWith(200, '{"v":1}');
  const first = http.getAsync('list', { page: 1, more: { size: 5 } });
  expect((await http.getAsync('list', { page: 1, more: { size: 5 } })).isSucc).toBe(false);
  expect((await first).res).toEqual({ v: 1 });
  answerWith(404);
  expect((await http.getAsync('list?x=1', { page: 1 })).err).toBe(HttpEvent.UNKNOWN_ERROR);
  expect(sent.map(request => request.url)).toEqual(['http://h/list?page=1&size=5', 'http://h/list?x=1&page=1']);
});
