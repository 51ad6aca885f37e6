import type { ReportSender } from '../../core/stat/ReportSender';
import { HttpMethod, RequestBuilder } from './RequestBuilder';

/** Carries the statistics' reports over HTTP. */
export const reportSender: ReportSender = {
  get: url => RequestBuilder.newBuilder().setUrl(url).send(),
  post: (url, fields) => {
    const request = RequestBuilder.newBuilder().setUrl(url).setMethod(HttpMethod.POST);
    for (const [name, value] of Object.entries(fields)) request.addParam(name, value);
    request.send();
  },
};
