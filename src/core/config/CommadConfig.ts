/** A command of the login gateway and the template of its arguments. */
export interface GatewayCommand {
  login: string;
  /**
   * The numbers are positions in the list of values that Config passes, so a template and its
   * caller must change together.
   */
  args: string;
}

const CHANNELS = [
  'and_banshu',
  'ios',
  'wechat_and',
  'zfb',
  'douyin_and',
  'kuaishou_and',
  'huawei_and',
  'huawei_ios',
  'vivo_and',
  'oppo_and',
  'xiaomi_and',
  'honor_and',
  'hupu_and',
  'bili_and',
  'bili_ios',
  'h5_and',
];
const OVERSEAS_CHANNELS = ['and_br', 'ios_br'];

/**
 * For "login", linkLoginUrl passes pid, gid and yx first, then the server's seven values, which
 * fill {3} to {9}.
 */
const COMMANDS: Record<string, GatewayCommand> = {
  login: {
    login: 'yxBXANDLogin',
    args: 'pid={0}&gid={1}&yxSource={2}&platform={3}&type=1&token={4}&serverId={5}&host={6}&ip={7}&port={8}&cid={9}',
  },
  getUserID: { login: 'yxBXANDGetUserId', args: 'pid={0}&gid={1}&token={2}' },
};

/**
 * Here the channel id replaces pid and gid, and the user id comes last, as {9} in "login".
 */
const OVERSEAS_COMMANDS: Record<string, GatewayCommand> = {
  login: {
    login: 'voskLogin',
    args: 'channelId={0}&yxSource={1}&platform={2}&type=1&userToken={3}&serverId={4}&host={5}&ip={6}&port={7}&cid={8}&userId={9}',
  },
  getUserID: { login: 'voskGetUserId', args: 'channelId={0}&userToken={1}&userId={2}' },
  pay: { login: 'voskPay', args: 'channelId={0}&orderId={1}&playerId={2}' },
};

function rows(channels: string[], commands: Record<string, GatewayCommand>): [string, GatewayCommand][] {
  return channels.flatMap(channel =>
    Object.entries(commands).map(([step, row]): [string, GatewayCommand] => [`${channel}_${step}`, row]),
  );
}

/** The gateway's commands. A row is named by the channel, "_" and the step: "login", "getUserID" or "pay". */
export class CommandConfig {
  /**
   * The two lists share no channel, so no row replaces another: 16 channels with two steps and 2
   * with three make 38 rows, such as "and_br_pay".
   */
  static readonly commandMap = new Map([...rows(CHANNELS, COMMANDS), ...rows(OVERSEAS_CHANNELS, OVERSEAS_COMMANDS)]);
}
