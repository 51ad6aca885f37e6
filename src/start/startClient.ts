import '../core/view/UIResize';
import '../engine/components';
import '../widgets/components';
import { core } from '../core/core';
import { fillCore } from '../core/fillCore';
import type { LogPage } from '../core/log/installLogHooks';
import { slots } from '../core/slots';
import { Assets } from '../engine/assets/Assets';
import type { BundleSource } from '../engine/assets/BundleSource';
import { setAssets } from '../engine/assets/current';
import type { PictureMaker } from '../engine/assets/PictureMaker';
import { SecondTap } from '../engine/input/SecondTap';
import { touches } from '../engine/input/TouchHub';
import { director } from '../engine/scene/Director';
import { Node } from '../engine/scene/Node';
import { listAdapters } from '../platform/hosts/loadAdapter';
import { Native } from '../platform/sdk/Native';
import { listCodeBundles } from './codeBundles';
import { Main } from './Main';
import { makeUiRoot } from './makeUiRoot';

export interface ClientOptions {
  source: BundleSource;
  pictures: PictureMaker;
  /** The window, where there is one. */
  page?: LogPage;
  setFrameRate?: (fps: number) => void;
}

/** Starts the game, in a page or without a screen. The platform is set already. Answers whether the first scene stands. */
export function startClient({ source, pictures, page, setFrameRate }: ClientOptions): Promise<boolean> {
  setAssets(new Assets(source, pictures));
  fillCore(page);
  core.native = Native;
  slots.setFrameRate = setFrameRate;
  touches.secondTap ??= new SecondTap();
  listCodeBundles();
  listAdapters();
  return new Promise(onEntered => {
    const uiRoot = makeUiRoot();
    const root = new Node('Root');
    root.addChild(uiRoot);
    root.add(Main, { uiRoot, onEntered });
    director.scene.addChild(root);
  });
}
