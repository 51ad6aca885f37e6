import type { ActivityEntry, Way } from '../../common/activity/ActivityEntry';
import { ActivityManager } from '../../common/activity/ActivityManager';
import { isLit } from '../../common/activity/dots';
import { activityEntries, openActivity } from '../../common/activity/entries';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { popMgr } from '../../core/view/popup/popMgr';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { ActivityId as Id } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';

/** The way into an activity from a list. */
export interface Banner extends Way {
  /** Has the picture `icon`. */
  module: string;
  /** Chooses another picture, or none where there is none to choose. */
  picture?: () => string | undefined;
  opens: () => unknown;
}

const SIGN_PICTURES = ['sprite_list_sevenday', 'sprite_list_sevenday2', 'sprite_list_sevenday3'];
/** By the `style` of its entry. */
const VALENTINE_PACKS = ['charge/prefab_valentine_charge', 'charge/prefab_valentine_charge_new'];

function openValentinePack(): void {
  const path = VALENTINE_PACKS[ActivityManager.Instance.getActivity(Id.ValentinePack)?.data.style ?? -1];
  if (path) void gcore.uiMgr.openUI(path, GameModule.Activity_Valentine);
}

/** What the rows of `activityEntries` can't say. */
const oddBanners: Partial<Record<Id, Partial<Banner>>> = {
  [Id.Sign]: { picture: () => SIGN_PICTURES[User.Instance.gameSeason - 1] },
  [Id.LeiChong]: {
    opens: () => popMgr.Instance.addPopup(popType.leichong, popWeight.LeiChong, () => openActivity(Id.LeiChong)),
  },
  [Id.ValentinePack]: { opens: openValentinePack },
};

function bannersOf(place: (entry: ActivityEntry) => (Way & { module: string }) | undefined) {
  const banners: Partial<Record<Id, Banner>> = {};
  for (const entry of activityEntries) {
    const way = place(entry);
    if (way) banners[entry.id] = { opens: () => openActivity(entry.id), ...way, ...oddBanners[entry.id] };
  }
  return banners;
}

/** The banners of the list of activities. */
export const activityConfig = bannersOf(({ list }) => list && { ...list, module: GameModule.Activity_List });

/** The banners of the festivals' lists. */
export const activityConfigMap = bannersOf(
  ({ festival, opens }) => festival && opens && { ...festival, module: festival.iconsOf ?? opens.module },
);

/** Fills a `bannerCell` of the kit, and names it after its activity. */
export function fillBanner(list: BaseView, cell: Node, id: Id, banner: Banner, onOpened?: () => void): void {
  const picture = banner.picture ? banner.picture() : banner.icon;
  cell.name = `banner${id}`;
  if (picture) list.setSpriteNode(cell.find('sprite_bg'), `${picture}/spriteFrame`, banner.module);
  else setShown(cell.find('sprite_bg'), false);
  setShown(cell.find('sprite_tip'), isLit(id, banner));
  list.onClickNode(cell, () => {
    banner.opens();
    onOpened?.();
  });
}
