/** What is decided when a build is made. */
export const buildSettings = {
  /** Keeps stored entries from being read at a glance. It ships with the client, so it is no secret. */
  storagePassPhrase: '840917',
  /** A developer's build: stored entries stay readable. */
  preview: import.meta.env?.DEV === true,
  /** The edition: "cn_1" or "br_1". It decides the publisher's SDK, the gateway commands and the payment paths. */
  sdkKey: 'cn_1',
  /** Publisher ids that mark the Android package of the Huawei store. A deployment fills them in. */
  huaweiPackage: { gid: '', pid: '' },
  /** Where the pictures of shares lie, with its last slash. A deployment fills it in. */
  sharePictures: '',
  /** What the console's "openWeb" shows. */
  consoleWebPage: 'https://example.com/',
  /** Opens the developers' console: taps into the lower left (A) and upper right (B) corner of the screen. */
  consoleTaps: 'AABBABABBA',
};
