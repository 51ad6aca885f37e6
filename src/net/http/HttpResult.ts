export enum HttpMethod {
  GET = 'GET',
  POST = 'POST',
}

/** How a request ended. */
export class HttpResult {
  /** True only for an answer with a status from 200 to 299. */
  isSucc = false;
  err?: Error;
  /** The reply's text; after a failure one of "StatusError", "Error" and "Timeout". */
  text = '';
}
