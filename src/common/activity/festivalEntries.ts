import { ActivityId as Id } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { view } from '../goto/openers';
import { type ActivityEntry, byId } from './ActivityEntry';

/** What only the list of a festival leads to. */
export const festivalEntries: readonly ActivityEntry[] = [
  {
    id: Id.yuandan_login,
    opens: view('login/prefab_yuandan_login', GameModule.Activity_Yuandan),
    festival: { icon: 'list/sprite_logion' },
  },
  {
    id: Id.ValentineCollect,
    opens: view('upstar/prefab_valentine_upstar', GameModule.Activity_Valentine),
    ahead: false,
    festival: { icon: 'list/collect' },
  },
  {
    id: Id.ValentineSendGift,
    opens: view('gift/prefab_valentine', GameModule.Activity_Valentine),
    festival: { icon: 'list/gift' },
  },
  {
    id: Id.Empress,
    opens: view('prefab_empressOrder', GameModule.Activity_Empress),
    festival: { icon: 'list/shake_woman' },
  },
  { id: Id.CNYSign, opens: view('sign/prefab_CNYSign', GameModule.Activity_Spring), festival: { icon: 'list/login' } },
  {
    id: Id.CNYshop,
    opens: view('shop/prefab_CNYShop', GameModule.Activity_Spring),
    ahead: false,
    festival: { icon: 'list/shop' },
  },
  {
    id: Id.CNYbaiNian,
    opens: view('bainian/prefab_CNYbainian', GameModule.Activity_Spring),
    ahead: false,
    festival: { icon: 'list/pack' },
  },
  {
    id: Id.Cloth,
    opens: view('prefab_act_cloth', GameModule.Activity_cloth),
    festival: { icon: 'list/cloth', iconsOf: GameModule.Activity_Spring },
  },
  {
    id: Id.WomenLeiChong,
    opens: view('leichong/prefab_women_accumulatecharge', GameModule.Activity_Women),
    ahead: false,
    festival: { icon: 'list/leichong' },
  },
  {
    id: Id.WomenMember,
    opens: view('upstar/prefab_women_upstar', GameModule.Activity_Women),
    ahead: false,
    festival: { icon: 'list/star' },
  },
  {
    id: Id.WomenLogin,
    opens: view('login/prefab_women_login', GameModule.Activity_Women),
    ahead: false,
    festival: { icon: 'list/login' },
  },
  {
    id: Id.DLS_ZhaoCha,
    opens: view('zhaocha/prefab_dls_zhaocha', GameModule.Activity_DLS),
    festival: { icon: 'list/sprite_banner_zhaocha' },
  },
  {
    id: Id.DLS_Pass,
    opens: view('dls_pass/prefab_dlspass', GameModule.Activity_DLS, Id.DLS_Pass),
    festival: { icon: 'list/sprite_banner_shouce' },
  },
  {
    id: Id.DLS_Shop,
    opens: byId('shop/prefab_dlsshop', GameModule.Activity_DLS, Id.DLS_Shop),
    festival: { icon: 'list/sprite_banner_shop' },
  },
  {
    id: Id.DLS_JDSS,
    opens: view('jdss/prefab_dls_jdss', GameModule.Activity_DLS),
    festival: { icon: 'list/sprite_banner_jdss' },
  },
  {
    id: Id.DLS_Guess,
    opens: byId('jingcai/prefab_dlsjingcai', GameModule.Activity_DLS, Id.DLS_Guess),
    festival: { icon: 'list/sprite_banner_guess' },
  },
  {
    id: Id.DLS_ZSWD,
    opens: view('zhyx/prefab_dls_zhyx', GameModule.Activity_DLS),
    festival: { icon: 'list/sprite_banner_zhyx' },
  },
  {
    id: Id.DLS_SummerGift,
    opens: view('summergift/prefab_summergift', GameModule.Activity_DLS),
    festival: { icon: 'list/sprite_banner_summergift' },
  },
];
