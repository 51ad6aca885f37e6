import type { HttpClient, HttpRequest, HttpResponse } from './Platform';

/** HTTP by the page's or Node.js's own `fetch`. */
export class FetchClient implements HttpClient {
  async send(request: HttpRequest): Promise<HttpResponse> {
    const abort = new AbortController();
    const timer = request.timeout ? setTimeout(() => abort.abort(), request.timeout) : undefined;
    try {
      const answer = await fetch(request.url, {
        method: request.method,
        headers: request.headers,
        body: request.body as BodyInit | undefined,
        signal: abort.signal,
      });
      const bytes = new Uint8Array(await answer.arrayBuffer());
      return httpResponse(answer.status, bytes);
    } catch {
      return httpResponse(0, new Uint8Array(), abort.signal.aborted ? 'timeout' : 'network');
    } finally {
      clearTimeout(timer);
    }
  }
}

/** A response whose text is decoded only when somebody reads it. */
export function httpResponse(status: number, bytes: Uint8Array, error?: HttpResponse['error']): HttpResponse {
  return {
    status,
    bytes,
    error,
    get text() {
      return new TextDecoder().decode(bytes);
    },
  };
}
