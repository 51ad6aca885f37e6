/*
 * Asks the service for the publisher's banners, lists them and opens the mini program behind a
 * tapped one. Replies pass through replyTo, which turns a rejected request or unreadable text into
 * a reply without a state, so callers just test for state 1. A tap reports the red dot, looks up
 * the jump target and tracks the click, and none of these waits for another.
 */
import { core } from '../../../core/core';
import type { Picture } from '../../../engine/assets/Picture';
import { registerComponent } from '../../../engine/scene/registry';
import { screen } from '../../../engine/scene/Screen';
import { BXAnalytics } from '../../analytics/BXAnalyticsManager';
import { pageSdk } from '../../hosts/page/pageSdk';
import { hostSettings } from '../../sdk/hostSettings';
import { Requester } from '../http/BXRequester';
import { identity, readJson } from '../identity';
import { BXImageListView } from '../lists/BXImageListView';
import type { Banner, BannerSet, ServiceReply } from '../records';
import { KitDialog } from './KitDialog';

const BANNERS = '/api/minigame-service/v1/activity_banner';
const JUMPS = '/api/mapi-service/v1/sdk/skip-applet-info';

/**
 * A function, so that the key is read at each request; identity.appKey starts out empty.
 */
const signing = () => ({ needSign: true, appKey: identity.appKey });

/** A failure is a reply whose message says what went wrong. */
const replyTo = <Data>(request: Promise<string>): Promise<ServiceReply<Data>> =>
  request.then(
    text => readJson<ServiceReply<Data>>(text) ?? { msg: 'Parse error' },
    (error: Error) => ({ msg: error.message }),
  );

/**
 * `more` is spread last and so can replace a default: the red dot report sends pid 0 where the
 * plain body would send an empty one.
 */
function post<Data>(operation: string, more = {}): Promise<ServiceReply<Data>> {
  const { gid, pid, token } = identity;
  const body = { subscribed_push_platform: 1, gid: gid || 0, token, pid, ...more };
  return replyTo(Requester.post(`${hostSettings.services.miniGame}${BANNERS}/${operation}`, body, signing()));
}

/** The publisher's banners, each of which leads to another mini program. */
export class BXImageListDialog extends KitDialog {
  private get listView(): BXImageListView {
    return this.findComponent('Safe/MainList', BXImageListView)!;
  }

  override onCreate(): void {
    this.keepInSafeArea();
    this.onClickNode('Safe/CloseButton', this.closeDialog);
    // showBanners is handed over unbound and uses `this`, so it depends on whileOpen calling it on
    // the dialog.
    void post<{ activity_banner?: BannerSet }>('query').then(this.whileOpen(this.showBanners));
    BXAnalytics.trackBannerEntranceClick();
  }

  private showBanners({ state, msg, data }: ServiceReply<{ activity_banner?: BannerSet }>): void {
    const set = state === 1 && data?.activity_banner;
    if (!set) {
      // A failure calls failCallback first and then, through closeDialog, closeCallback.
      this.options.failCallback?.(msg || 'Request failed');
      return this.closeDialog();
    }
    this.showRemote(this.getNode('Safe/CloseButton'), set.return_image_url);
    // With no banners the dialog stays open on its prefab background, and no page show is tracked.
    if (!set.banner_config?.length) return;
    const background = this.getNode('Background')!;
    const cover = ({ width, height }: Picture) => {
      // The larger ratio makes the picture cover the screen. On 720 x 1280 a picture of 600 x 1600
      // gives max(1.2, 0.8), so 720 x 1920, and y = 320 keeps the bottom edges together while the
      // surplus runs off the top.
      const scale = Math.max(screen.width / width, screen.height / height);
      background.setSize(width * scale, height * scale);
      background.y = (background.height - screen.height) / 2;
    };
    this.showRemote(background, set.background_image_url, undefined, cover);
    this.listView.createList(this, set.banner_config, (banner, index) => this.onImageItemClick(banner, index));
    BXAnalytics.trackBannerPageShow();
  }

  private onImageItemClick(banner: Banner, index: number): void {
    // The dot goes out only once the service has confirmed the report; with any other state it
    // stays.
    const putOut = this.whileOpen(
      ({ state }: ServiceReply<unknown>) => state === 1 && this.listView.setRedDotVisible(index, false),
    );
    if (banner.has_red_dot) void post('report_red_dot', { pid: identity.pid || 0, banner_index: index }).then(putOut);
    void jumpToMiniGame(banner);
    BXAnalytics.trackBannerPageClick(banner.index?.toString());
  }
}

async function jumpToMiniGame({ mini_program_jump_id }: Banner): Promise<void> {
  const query = new URLSearchParams({
    flag_id: String(mini_program_jump_id),
    pid: String(identity.pid),
    gid: String(identity.gid),
  });
  const request = Requester.get(`${hostSettings.services.miniGame}${JUMPS}?${query}`, signing());
  const { state, data } = await replyTo<{ appid: string; mini_program_path: string }>(request);
  if (state !== 1 || !data) return;
  const fail = (error: unknown) => core.log.info('[publisher] jump failed: {}', JSON.stringify(error));
  pageSdk()?.navigateToMiniProgram?.({ appId: data.appid, path: data.mini_program_path, fail });
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/ImageListDialog': BXImageListDialog['args'];
  }
}
registerComponent('BXImageListDialog', BXImageListDialog);
