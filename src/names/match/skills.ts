/** Codes of players' own skills, the `action` of their skill entries. */
export const Skill = {
  js: 'JS',
  gtgr: 'GTGR',
  jzqd: 'JZQD',
  cccd: 'CCCD',
  jzcs: 'JZCS',
  xmqd: 'XMQD',
  sdjg: 'SDJG',
  empj: 'EMPJ',
  jjxt: 'JJXT',
  fsbq: 'FSBQ',
  qwsk: 'QWSK',
  rxcs: 'RXCS',
  xjzj: 'XJZJ',
  asyq: 'ASYQ',
  mzz: 'MZZ',
  clsq: 'CLSQ',
  rzcq: 'RZCQ',
  gs: 'GS',
  rxcq: 'RXCQ',
  sys: 'SYS',
  xjfj: 'XJFJ',
  mrcf: 'MRCF',
  szyq: 'SZYQ',
  qjj: 'QJJ',
  ctzj: 'CTZJ',
  MGSJ: 'MGSJ',
  SM: 'SM',
  xfdtt: 'XFDTT',
  flzz: 'FLZZ',
  yhby: 'YHBY',
  wxwb: 'WXWB',
  yd: 'YD',
  zsgr: 'ZSGR',
  chgr: 'CHGR',
  kkkk: 'KKKK',
  gqfs: 'GQFS',
  wbbs: 'WBBS',
  sycp: 'SYCP',
  sdsm: 'SDSM',
  dljgt: 'DLJGT',
  dgyr: 'DGYR',
  gly: 'GLY',
  lsshs: 'LSSHS',
  lsshs_fjms: 'LSSHS_FJMS',
  eytx: 'EYTX',
  bwcs: 'BWCS',
  yhcd: 'YHCD',
  hxhjc: 'HXHJC',
  zfytl: 'ZFYTL',
  ldzss: 'LDZSS',
  phsy: 'PHSY',
  zqegy: 'ZQEGY',
  gwzy: 'GWZY',
  mfryq: 'MFRYQ',
  bstnl: 'BSTNL',
  bsmc: 'BSMC',
  bfgr: 'BFGR',
  ldjds: 'LDJDS',
  htezw: 'HTEZW',
  sjk: 'SJK',
  ttzd: 'TTZD',
  // The server knows these by other words.
  hx: '10001',
  mq: 'YDM',
  jgb: 'HWX',
  bctl: 'CXZR',
  dmzs: 'JZCQ',
  jztc: 'TQBK_B',
  dgjg: 'DGJG_H',
  blcs: 'BLCS_H',
  xjtp: 'MSTP',
  ttcs: 'MHSM',
  xjttfj: 'XJSHDD',
} as const;
export type Skill = (typeof Skill)[keyof typeof Skill];

/** Codes of the skills of a player's partner from the hall of fame. */
export const LinkSkill = {
  xwz: 'XWZ',
  xzbw: 'XZBW',
  fjlx: 'FJLX',
  fjlx_counter: 'FJLX_Counter',
  xzq: 'XZQ',
  sdzs: 'SDZS',
  qw: 'QW',
  txfc: 'TXFC',
  dzsy: 'DZSY',
  qsbf: 'QSBF',
  ydjg: 'YDJG',
  sjhf: 'SJHF',
  hlfr: 'HLFR',
  frzs: 'FRZS',
} as const;
export type LinkSkill = (typeof LinkSkill)[keyof typeof LinkSkill];

/** Codes in a frame's `equipSkills`. */
export const EquipSkill = {
  trbd: 'TRBD',
  swmj: 'SWMJ',
  dhsh: 'DHSH',
  cqds: 'CQDS',
  blpq: 'BLPQ',
  jydz: 'JYDZ',
  zjgs: 'ZJGS',
  mjbt: 'MJBT',
} as const;
export type EquipSkill = (typeof EquipSkill)[keyof typeof EquipSkill];

/** Codes in a frame's `coachSkills`. */
export const CoachSkill = {
  zcjs: 'ZCJS',
  wqdz: 'WQDZ',
  cszj: 'CSZJ',
  wdjg: 'WDJG',
  yscd: 'YSCD',
  jlsu: 'JLSU',
  qgzh: 'QGZH',
} as const;
export type CoachSkill = (typeof CoachSkill)[keyof typeof CoachSkill];

/** Codes in a frame's `videoSkills`. */
export const VedioSkill = {
  jyfss: 'V_JYFSS',
  lbgw: 'V_LBGW',
  zcgw: 'V_ZCGW',
  qcjl: 'V_QCJL',
  yyxy: 'V_YYXY',
  jgtf: 'V_JGTF',
  orrzcq: 'V_ORRZCQ',
  rxyz: 'V_RXYZ',
  spqfj: 'V_SPQFJ',
  phsy: 'V_PHSY',
  ldzss: 'V_LDZSS',
  jxpd: 'V_JXPD',
  fxzd: 'V_FXZD',
} as const;
export type VedioSkill = (typeof VedioSkill)[keyof typeof VedioSkill];

/** Codes of the skills that come with a skin; they stand in a frame's `skills`. */
export const SkinSkill = {
  mx: 'SKIN_MX',
  fjms: 'SKIN_FJMS',
  jxjs: 'SKIN_JXJS',
} as const;
export type SkinSkill = (typeof SkinSkill)[keyof typeof SkinSkill];

/** Keys of the costumes in which an active skill has a look of its own, by that skill. */
export const Costume = {
  lsshs: 'fjms',
  xjfj: 'sdfj',
  qwsk: 'mx',
  xjzj: 'jxjs',
  clsq: 'vemb',
  mrcf: 'phantom',
} as const;

/** Codes of jersey-number skills: the skill's number, and behind it that of a variant. */
export const NumberSkill = {
  rpbf: '1',
  wczs: '2',
  qdf: '3',
  hczhg: '4',
  tqjw: '5',
  jzyp: '6',
  lzqs: '7',
  lzqs_1: '7_1',
  lzqs_2: '7_2',
  ksfj: '8',
  sfss: '9',
  cqby: '10',
  cqby_1: '10_1',
  cqby_2: '10_2',
  lqsb: '11',
  dlss: '12',
  tsjb: '13',
  gsjb: '14',
  qdbs: '15',
  wjdd: '16',
  mfqy: '17',
} as const;
export type NumberSkill = (typeof NumberSkill)[keyof typeof NumberSkill];
