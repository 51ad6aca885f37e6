/*
 * Sends requests to the publisher's services and answers the reply's text. The static methods
 * shape address, parameters and body, sign them where asked, and pass everything to send, which
 * alone talks to the platform's http and judges the status. Making sense of the text is left to
 * the caller.
 */
import { core } from '../../../core/core';
import { platform } from '../../../engine/platform/current';
import type { HttpRequest } from '../../../engine/platform/Platform';
import { SignV3Utils } from '../../../net/http/SignV3Utils';
import { hostSettings } from '../../sdk/hostSettings';
import { BXFormData } from './BXFormData';

type Params = Record<string, unknown>;

/** A request is signed when it needs it and there is a key. */
export interface SignOptions {
  needSign?: boolean;
  appKey?: string;
}

export interface AbnormalReport {
  pid: string;
  gid: string;
  abnormalType: number;
  content: string;
  roleName?: string;
  vipLevel?: string | number;
  phone?: string;
  deviceInfo?: string;
  /** JSON text. */
  ext?: string;
  uid?: string;
  sdkLog?: string | Uint8Array;
}

/**
 * Without a key the parameters go out unsigned, with no error.
 */
const signed = (params: Params, { needSign, appKey }: SignOptions): Params =>
  needSign && appKey ? SignV3Utils.addSign(appKey, params) : params;

/** Asks the publisher's services. Each operation answers the reply's text, or rejects. */
export class Requester {
  static get(address: string, options: SignOptions = {}): Promise<string> {
    // Everything after the first '?' is the query, further question marks included. It is parsed
    // because signing works on parameters, not text; a name given twice keeps its last value.
    const [base, ...query] = address.split('?');
    const params = Object.fromEntries(new URLSearchParams(query.join('?')));
    // An address without parameters goes out as it is, unsigned even with needSign.
    if (Object.keys(params).length === 0) return send({ method: 'GET', url: address });
    return send({
      method: 'GET',
      url: `${base}?${new URLSearchParams(signed(params, options) as Record<string, string>)}`,
    });
  }

  static post(url: string, params: Params, options: SignOptions = {}): Promise<string> {
    const body = JSON.stringify(signed(params, options));
    return send({ method: 'POST', url, body, headers: { 'content-type': 'application/json' } });
  }

  static postFormData(url: string, form: BXFormData, boundary: string): Promise<string> {
    const headers = { 'content-type': `multipart/form-data; boundary=${boundary}` };
    return send({ method: 'POST', url, body: form.arrayBuffer, headers });
  }

  /** A type of 0 asks for the dialogs of all types. */
  static getPopData(type: number, gid: number | string, pid: string): Promise<string> {
    return Requester.post(`${hostSettings.services.window}/app/pop/mini/window/get_pop_data`, {
      type: type || null,
      gid,
      pid,
    });
  }

  static reportAbnormal(report: AbnormalReport): Promise<string> {
    // One stamp serves as the boundary, which header and form must share, and as part of the log
    // file's name.
    const stamp = String(platform().clock.now());
    const form = new BXFormData(stamp);
    const { pid, gid, roleName, vipLevel, abnormalType, content, phone, deviceInfo, ext, uid, sdkLog } = report;
    if (sdkLog) form.appendFile('sdk_log', sdkLog, 'txt', stamp);
    const fields = {
      pid,
      gid,
      role_name: roleName,
      vip_level: vipLevel,
      abnormal_type: abnormalType,
      content,
      phone,
      device_info: deviceInfo,
      ext,
    };
    // A missing field is still sent, as an empty one, and a vipLevel of 0 stays '0'. uid is kept
    // out of this loop because the form's final field has to be marked as last.
    for (const [name, value] of Object.entries(fields)) form.append(name, value ?? '');
    form.append('uid', uid ?? '', true);
    return Requester.postFormData(`${hostSettings.services.window}/app/abnormal/report`, form, stamp);
  }
}

/** Queries and bodies hold tokens, and are never logged. */
async function send(request: HttpRequest): Promise<string> {
  core.log.info('[publisher] {} {}', request.method, request.url.split('?')[0]);
  const { status, text } = await platform().http.send(request);
  // Redirect codes count as success too. A status of 0 has no code to show and gets the general
  // message.
  if (status >= 200 && status < 400) return text;
  throw new Error(status ? `请求失败 state code : ${status}` : 'unknown network error');
}
