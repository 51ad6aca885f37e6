import { goToScreen } from '../../../common/goto/goToScreen';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import type { DropModel } from '../DropModel';

const LINES = [0, 1, 2, 3, 4];
const DIMMED = '#b4b4b4';

/** Draws a player of a chosen position, for holders of a month card. */
export class DropLineView extends WindowDialog {
  declare args: [screen: { model: DropModel; drawLine(line: number): void }];
  private chooseLine?: number;

  protected onOpen(): void {
    const [{ model }] = this.args;
    const isOpen = model.normalData?.openMemberType;
    const toMonthCard = () => goToScreen('MonthCard');
    for (const line of LINES) this.onClickNode(`window/line${line}`, () => this.choose(line));
    this.setLabel('window/btn_draw/txt', getText(isOpen ? 'text00638' : 'text00637'));
    this.onClickNode('window/btn_draw', isOpen ? this.draw : toMonthCard);
    this.onClickNode('window/btn_prop', () =>
      gcore.uiMgr.openUI('line/prefab_line_prop', GameModule.Drop, null, model),
    );
    this.choose();
  }

  private choose(chosen?: number): void {
    this.chooseLine = chosen;
    for (const line of LINES) {
      this.setShown(`window/line${line}/selected`, line === chosen);
      for (const sprite of this.getNode(`window/line${line}`)!.getAllBelow(Sprite))
        sprite.color = line === chosen ? '#ffffff' : DIMMED;
    }
  }

  private draw(): void {
    if (this.chooseLine === undefined) return toast('text00639');
    this.args[0].drawLine(this.chooseLine);
    this.handleClose();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'drop:line/prefab_line': DropLineView['args'];
  }
}
registerComponent('DropLineView', DropLineView);
