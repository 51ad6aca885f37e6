import { getText } from '../../core/text/LanguageMgr';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { writeText } from '../../widgets/labels/writeText';

const TEXTS = ['text01416', 'text01417', 'text01418'];

/** Moves the dots of a label that says that the player is being logged in. */
export class LoginLabelAnimCompt extends Component {
  index = 0;
  /** Seconds since the first text. */
  timeDetail = 0;

  override update(seconds: number): void {
    this.timeDetail = (this.timeDetail + seconds) % TEXTS.length;
    this.setLabel(Math.floor(this.timeDetail));
  }

  setLabel(index: number): void {
    if (index === this.index) return;
    this.index = index;
    writeText(this.node, getText(TEXTS[index]));
  }
}

registerComponent('LoginLabelAnimCompt', LoginLabelAnimCompt);
