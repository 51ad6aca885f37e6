/*
 * Turns the service's record of collected data into list rows under group headers. GROUPS fixes
 * the wording and the order of groups and kinds, while the reply decides which of them appear and
 * supplies counts and values. A field that GROUPS does not know is left out.
 */
import type { ListRow } from '../lists/BXListView';
import type { Collected } from '../records';

/**
 * Spread after a kind's name in GROUPS, so the order here has to match the one that collectedRows
 * destructures.
 */
type Use = [purpose: string, scene: string];

const DEVICE: Use = [
  '识别设备、维护游戏基础功能的正常运行、保障网络及运营安全、兼容性等问题分析',
  'APP安全运行、风险检测与控制、功能兼容性分析',
];
const IDENTIFIER: Use = ['验证用户身份、保障网络及运营安全、广告投放', 'APP安全运行、风险检测与控制、广告投放'];
const SAFETY: Use = ['安全风控、兼容性等问题分析', 'APP安全运行、风险检测与控制、功能兼容性分析'];
const NETWORK: Use = ['网络请求、安全风控', '帐号安全风控、网络请求访问'];

/** Every kind of data that the page knows, by group, with its name and what it is for. */
const GROUPS: Record<string, Record<string, [name: string, ...Use]>> = {
  用户信息: { birthday: ['生日', '平台提供生日福利', '用户变更生日信息，权益页面展示生日特权'] },
  用户设备信息: {
    phone_model: ['硬件型号', ...DEVICE],
    os_version: ['操作系统版本', ...DEVICE],
    oaid: ['OAID', ...IDENTIFIER],
    android_id: ['Android ID', ...IDENTIFIER],
    idfa: ['IDFA', ...IDENTIFIER],
    idfv: ['IDFV', ...IDENTIFIER],
    screen_hw: ['屏幕分辨率', ...SAFETY],
    phone_brand: ['硬件品牌', ...SAFETY],
    manufacturer: ['制造商', ...SAFETY],
    cpu_is_x86: ['CPU架构', ...SAFETY],
    network_type: ['网络类型', ...SAFETY],
  },
  用户使用过程信息: {
    coupon_name_amount: [
      '优惠券名称金额',
      '消费历史信息展示、用户权益展示',
      '用户资产页面展示代金券、充值消费使用券时',
    ],
    ip: ['登录IP', ...NETWORK],
    province: ['登录地区', ...NETWORK],
  },
};

/** A header for each group of which something was collected, and a row for each kind. */
export const collectedRows = (collected: Collected): ListRow[] =>
  Object.entries(GROUPS).flatMap(([group, kinds]) => {
    // The presence of the key counts, not its value. A province with collect_times 2 and the
    // values 'A' and 'B' gives a row with '2次' and two lines of text; an empty entry gives '0次'
    // and '无'.
    const rows = Object.entries(kinds)
      .filter(([field]) => field in collected)
      .map(([field, [title, purpose, scene]]) => ({
        title,
        subItemDetails: [
          { label: '使用目的：', content: purpose },
          { label: '使用场景：', content: scene },
          { label: '收集情况：', content: `${collected[field]?.collect_times ?? 0}次` },
          { label: '信息内容：', content: collected[field]?.value?.join('\n') || '无' },
        ],
      }));
    return rows.length > 0 ? [{ title: group, isHeader: true }, ...rows] : [];
  });
