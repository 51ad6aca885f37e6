import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';

/** Under which the game was licensed, from the host's configuration. */
interface Publication {
  title: string;
  approval: string;
  isbn: string;
  owner: string;
  publisher: string;
  filing: string;
  /** The filing of some of the publisher's packages. */
  otherFiling: { number: string; gids: string[]; pid: string };
  software: string;
  operator: string;
}

const ADVICE = [
  '健康游戏忠告',
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  '本游戏积极履行《网络游戏行业防沉迷自律公约》',
];

/** Where the notice names the filing. */
export const showsFiling = (): boolean => [...hostGroups.apps, Platform.Douyin].includes(Config.Instance.platform);

/** What has to be shown before the game: advice on healthy play, and who publishes the game. */
export function healthNotice(): string {
  const publication = gcore.config.getConfig('publication') as Publication | undefined | null;
  return [...ADVICE, ...(publication ? imprint(publication) : [])].join('\n');
}

function imprint(publication: Publication): string[] {
  const { title, approval, isbn, owner, publisher, software, operator } = publication;
  const game = `游戏名称：${title}　审批文号：${approval}　出版物号：ISBN ${isbn}`;
  const owners = `著作权人：${owner}　出版单位：${publisher}`;
  if (showsFiling()) return [game, `${owners}　备案号：${filing(publication)}`];
  if (Config.Instance.platform !== Platform.Kuaishou) return [game, owners];
  return [game, `${owners}　软著登记号：${software}`, `版号运营单位：${operator}`];
}

function filing({ filing, otherFiling }: Publication): string {
  const { gid, pid } = SdkManager.Instance.sdk;
  const isOther = otherFiling.gids.includes(String(gid)) && otherFiling.pid === String(pid);
  return isOther ? otherFiling.number : filing;
}
