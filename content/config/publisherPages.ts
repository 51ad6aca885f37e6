const banner = (tone: string, icon: string, text: string) =>
  `/content/module-bxdialogsdk-res/picture/banner/${tone}/${icon}/${encodeURIComponent(text)}`;

/**
 * Gives one string for each paragraph, so a caller can keep the list, as the agreements do, or
 * join it. Texts go in as HTML, which lets one of them carry a coloured span.
 */
const paragraphs = (title: string, ...texts: string[]) => [
  `<p><b>${title}</b></p>`,
  ...texts.map(text => `<p>${text}</p>`),
];

/**
 * The content becomes a JSON string inside the record, so a reader has to parse data separately.
 */
const dialog = (id: number, type: number, content: object) => ({ id, type, data: JSON.stringify(content) });

/** What the stand-in of the publisher has set up for its dialogs. */
export const PUBLISHER_DIALOGS = [
  dialog(1, 1, { screenOrientation: 'horizontal', backgroundPicUrl: banner('orange', 'trophy', '冠军之夜') }),
  dialog(3, 3, { name: '客服小绿', contact: 'service@example.com' }),
  dialog(4, 4, {
    poptime: '1',
    title: '欢迎来到绿茵经理人',
    contentText: '本服务器运行在你自己的电脑上。\n所有充值都不会真正扣费，请放心体验。',
  }),
  dialog(5, 5, {
    privacyPolicyContent: paragraphs(
      '我们保存什么',
      '本地服务器只保存你的账号名和游戏进度。',
      '删除服务器的数据文件夹，即可清除全部记录。',
    ),
    userAgreementContent: paragraphs(
      '使用须知',
      '请文明游戏，尊重对手与队友。',
      '<span style="color: rgb(200, 60, 40)">请勿在聊天中透露密码等个人信息。</span>',
    ),
  }),
  dialog(6, 6, {
    screenOrientation: 'horizontal',
    title: '适龄提示',
    ageAppropriateContent: ['本游戏是一款足球经营类游戏，适合年满8周岁的用户。'],
  }),
];

/**
 * The jump ids equal programs.assistant and programs.gameClub in sdkSettings.
 */
export const PUBLISHER_BANNERS = [
  { index: 1, mini_program_jump_id: 'assistant', banner_pic_url: banner('blue', 'wrapped-gift', '每周福利') },
  { index: 2, mini_program_jump_id: 'game-club', banner_pic_url: banner('purple', 'speech-balloon', '球迷社区') },
];

/** An example of what a publisher lists: each kind with its values, and how often in a week it is collected. */
export const COLLECTED_EXAMPLE: Record<string, [timesAWeek: number, ...values: string[]]> = {
  birthday: [0],
  phone_model: [1, '示例设备'],
  screen_hw: [1, '750x1334'],
  network_type: [7, '无线网络', '移动网络'],
  ip: [7, '127.0.0.1'],
  province: [7, '本机'],
};

export const PARTNER_LIST = [
  ...paragraphs(
    '1. 账号与支付',
    '使用目的：登录账号、完成充值。',
    '数据类型：账号标识、订单编号。',
    '本地服务器不连接任何支付机构，不会扣费。',
  ),
  ...paragraphs(
    '2. 激励广告',
    '使用目的：观看广告后发放奖励。',
    '数据类型：角色编号、区服编号。',
    '本地服务器不播放广告，只记录次数。',
  ),
  ...paragraphs('3. 数据统计', '使用目的：了解游戏运行情况。', '本地服务器未开启统计，不向任何第三方发送数据。'),
].join('');
