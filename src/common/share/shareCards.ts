import { buildSettings } from '../../core/config/buildSettings';

/** What a player may tell friends of. */
export enum SDKShareType {
  SuperMember = 0,
  ColorEquip = 1,
  MatchUp = 2,
  MatchUp_Baxi = 3,
  MemberUpStar = 4,
  EquipUpStar = 5,
  CoachUpStar = 6,
  MingRenTangUpStar = 7,
  SkillVideoUpStar = 8,
}

const card = (file: string, title: string, summary: string) => ({
  picture: `${buildSettings.sharePictures}football/team_img/${file}`,
  title,
  summary,
});

const starUp = card('shengxing.jpg', '谁懂啊！战力飙升碾压全场！', '凌空抽射一般人顶不住！');

/** What the friends are sent. */
export const shareCards: Record<SDKShareType, ReturnType<typeof card>> = {
  [SDKShareType.SuperMember]: card('huodejuxing.jpg', '太棒啦，梦寐以求的巨星卡终于出了！', '足坛巨星我笑纳了'),
  [SDKShareType.ColorEquip]: card('huodecaizhuang.jpg', '太棒了，彩装一发即中！', '打造你的专属梦之队'),
  [SDKShareType.MatchUp]: card('jinjiliansai.jpg', '谁还没晋级？超级联赛太好冲了！', '冠军等你来拿！'),
  [SDKShareType.MatchUp_Baxi]: card('sangbaliansai.jpg', '阳光沙滩，桑巴联赛燃爆全场！', '可爱的球星陪你一起踢球~'),
  [SDKShareType.MemberUpStar]: starUp,
  [SDKShareType.EquipUpStar]: starUp,
  [SDKShareType.CoachUpStar]: starUp,
  [SDKShareType.MingRenTangUpStar]: starUp,
  [SDKShareType.SkillVideoUpStar]: card('qiuji.jpg', '升星太顶了！快来与我切磋球技', '有没有一起来切磋的？'),
};
