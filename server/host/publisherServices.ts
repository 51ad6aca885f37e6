import { PUBLISHER_ADDRESS, PUBLISHER_KEY } from '../../content/config/publisher';
import {
  COLLECTED_EXAMPLE,
  PARTNER_LIST,
  PUBLISHER_BANNERS,
  PUBLISHER_DIALOGS,
} from '../../content/config/publisherPages';
import { SignV3Utils } from '../../src/net/http/SignV3Utils';
import { type Answer, jsonAnswer, textAnswer } from '../http/Answer';
import { defineSlice } from '../world/Owner';
import type { World } from '../world/World';

type Params = Record<string, unknown>;

/** The body of a POST. */
export interface Posted {
  type: string;
  body: Uint8Array | string;
}

const KEPT = 50;
const LONGEST_REPORT = 1000;

const publisherData = defineSlice('publisher', () => ({
  /** The latest of the banners that somebody has looked at, each known by a digest of who and which. */
  seenBanners: [] as string[],
  reports: [] as { type: number; content: string }[],
}));

/** The latest reports of problems, oldest first. */
export const problemReports = (world: World) => publisherData(world.shared).reports;

const bannerMark = ({ token }: Params, index: unknown): string => SignV3Utils.signOf(PUBLISHER_KEY, { token, index });

function keep<T>(list: T[], entry: T): void {
  list.splice(0, list.push(entry) - KEPT);
}

/** These answer only requests that are signed with the game's key. */
const SIGNED: Record<string, (params: Params, world: World) => object> = {
  '/user_info/getAppSelfInfoList': ({ time_type }) => {
    const weeks = Math.ceil(Number(/\d+/.exec(String(time_type))?.[0] ?? 0) / 7);
    const kinds = Object.entries(COLLECTED_EXAMPLE);
    return Object.fromEntries(
      kinds.map(([kind, [times, ...value]]) => [kind, { collect_times: times * weeks, value }]),
    );
  },
  '/user_info/getAppThirdPartShareMsg': () => ({ word_text: PARTNER_LIST }),
  '/api/minigame-service/v1/activity_banner/query': (params, world) => {
    const isNew = (index: number) => !publisherData(world.shared).seenBanners.includes(bannerMark(params, index));
    return {
      activity_banner: {
        banner_config: PUBLISHER_BANNERS.map(banner => ({ ...banner, has_red_dot: isNew(banner.index) })),
      },
    };
  },
  '/api/minigame-service/v1/activity_banner/report_red_dot': (params, world) => {
    keep(publisherData(world.shared).seenBanners, bannerMark(params, params.banner_index));
    return {};
  },
  '/api/mapi-service/v1/sdk/skip-applet-info': ({ flag_id }) => ({
    appid: flag_id,
    mini_program_path: 'pages/index/index',
  }),
};

/** Stands in for the services behind the publisher's dialogs. */
export async function answerPublisher(world: World, url: URL, posted?: Posted): Promise<Answer> {
  const path = url.pathname.slice(PUBLISHER_ADDRESS.length);
  const read = () => new Response(posted?.body as BodyInit, { headers: { 'content-type': posted?.type ?? '' } });
  if (path === '/app/pop/mini/window/get_pop_data') return jsonAnswer({ state: 1, data: PUBLISHER_DIALOGS });
  if (path === '/app/abnormal/report') return takeReport(world, await read().formData());
  if (!Object.hasOwn(SIGNED, path)) return textAnswer(404, `There is nothing at ${url.pathname}.`);
  const params: Params = posted ? await read().json() : Object.fromEntries(url.searchParams);
  if (params.sign !== SignV3Utils.signOf(PUBLISHER_KEY, params)) return jsonAnswer({ state: 0, msg: '签名错误' });
  return jsonAnswer({ state: 1, data: world.run(() => SIGNED[path]!(params, world)) });
}

function takeReport(world: World, form: FormData): Answer {
  const report = {
    type: Number(form.get('abnormal_type')),
    content: String(form.get('content') ?? '').slice(0, LONGEST_REPORT),
  };
  world.run(() => keep(problemReports(world), report));
  return jsonAnswer({ state: 1 });
}
