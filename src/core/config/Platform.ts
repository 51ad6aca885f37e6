/** The host that the client runs on. The value is also what the login gateway is told. */
export enum Platform {
  Android = 'android',
  iOS = 'ios',
  Wechat = 'wechat',
  Editor = 'editor',
  Ali = 'ali',
  Douyin = 'douyin',
  Kuaishou = 'kuaishou',
  Huawei = 'huawei',
  Vivo = 'vivo',
  Oppo = 'oppo',
  Xiaomi = 'xiaomi',
  Honor = 'honor',
  Hupu = 'hupu',
  BiliBili = 'biliBili',
  H5Game = 'h5Game',
  HarmonyOS = 'harmonyOS',
}
