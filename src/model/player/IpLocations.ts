import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { RequestBuilder } from '../../net/http/RequestBuilder';
import type { PlayerState } from '../PlayerState';

type ProvinceCallback = (province?: string) => void;

/** Finds the province of a network address. */
export class IpLocations {
  constructor(private readonly player: PlayerState) {}

  /** The callback gets nothing when the province can't be found out. */
  readonly getIpLocation = async (address: string, callback: ProvinceCallback): Promise<void> => {
    const { ipMap } = this.player;
    const province = ipMap.get(address) ?? (await ask(address));
    if (province !== undefined) ipMap.set(address, province);
    callback(province);
  };
}

async function ask(address: string): Promise<string | undefined> {
  const { isSucc, text } = await RequestBuilder.newBuilder()
    .setUrl(gcore.config.ipUrl + address)
    .sendAsync();
  const province = isSucc ? provinceIn(text) : undefined;
  if (province === undefined) core.log.info('[GetNoticeInfo] 获取ip location 失败');
  else core.log.info('[GetNoticeInfo] 获取ip location 成功ip:{} location:{}', address, province);
  return province;
}

function provinceIn(text: string): string | undefined {
  try {
    return JSON.parse(text).data?.province ?? undefined;
  } catch {
    return undefined;
  }
}
