import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { Logger } from '../../core/log/Logger';
import type { HostAlbum } from '../../core/services/HostPage';
import { slots } from '../../core/slots';
import type { Camera } from '../../engine/draw/Camera';
import { cameraOf } from '../../engine/draw/cameras';
import { type Photo, photos } from '../../engine/draw/photos';
import { platform } from '../../engine/platform/current';
import { downloadPhoto } from '../../engine/platform/downloadPhoto';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

/** Seconds in which a screen puts away what is not to be in the picture. */
const SETTLING = 0.2;

/** Saves what is seen under a node as a PNG file, on each host in its own way. */
export class ScreenshotCompt extends Component {
  /** Both are set by prefabs. The camera stays switched off, and says which worlds are seen; without one, the node's own. */
  copyCamera?: Camera = undefined;
  targetNode?: Node = undefined;
  picSaveName = '';

  screenshot(name: string): void {
    this.picSaveName = name;
    this.scheduleOnce(() => {
      const photo = this.take();
      if (photo) save(`${name}.png`, photo);
    }, SETTLING);
  }

  private take(): Photo | undefined {
    const target = this.targetNode ?? this.node;
    const view = this.copyCamera ?? cameraOf(target);
    const { x, y } = target.worldPosition;
    const [width, height] = [Math.round(target.width), Math.round(target.height)];
    if (!view || !width || !height) return undefined;
    return photos.take?.(view, { x: Math.round(x - width / 2), y: Math.round(y - height / 2), width, height });
  }
}

function save(fileName: string, photo: Photo): void {
  const { kind } = platform().system;
  const album = Config.Instance.platform === Platform.Wechat ? slots.host?.album : undefined;
  if (album) void saveToAlbum(album, photo);
  else if (kind === 'desktopBrowser' || kind === 'mobileBrowser') downloadPhoto(fileName, photo);
  else if (kind === 'native' && !slots.shell?.saveImage?.(fileName, photo)) Logger.error('save image data failed!');
}

async function saveToAlbum(album: HostAlbum, photo: Photo): Promise<void> {
  const file = await album.exportPng(photo);
  album.toast(file ? '截图成功' : '截图失败');
  if (file && (await album.save(file))) album.toast('成功保存到设备相册');
}

registerComponent('ScreenshotCompt', ScreenshotCompt);
