import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { screen } from '../../engine/scene/Screen';
import { Logger } from '../log/Logger';

interface Size {
  width: number;
  height: number;
}

/** Fits the design size, and with it its own node, to the shape of the window: one side stays as designed, the other grows. */
export class UIResize extends Component {
  portrait = true;
  portraitDrz: Size = { width: 0, height: 0 };
  landscapeDrz: Size = { width: 0, height: 0 };

  override onLoad(): void {
    this.init();
  }

  init(): void {
    const { width, height } = screen.design;
    const [long, short] = [Math.max(width, height), Math.min(width, height)];
    this.landscapeDrz = { width: long, height: short };
    this.portraitDrz = { width: short, height: long };
    this.resize();
  }

  resize(): void {
    const design = screen.design.width > screen.design.height ? this.landscapeDrz : this.portraitDrz;
    const ratio = screen.window.width / screen.window.height;
    this.portrait = ratio <= design.width / design.height;
    const width = this.portrait ? design.width : design.height * ratio;
    const height = this.portrait ? design.width / ratio : design.height;
    screen.setDesign(width, height, screen.policy);
    this.node.setSize(width, height);
    Logger.info('设计尺寸:{}', design);
    Logger.info('屏幕尺寸:{}', screen.window);
  }
}

registerComponent('UIResize', UIResize);
