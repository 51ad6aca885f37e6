import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import type { EmbattleView } from '../EmbattleView';
import { Half } from '../LineupModel';

/** The lines that have a choice, in the order in which `aiParam` names them. */
const LINES = [4, 0];
const OPTIONS = ['1', '2'];
const HALVES = { [Half.first]: 'btn_first', [Half.second]: 'btn_second' };

/** For line-ups that the server plays by itself: the switch between the halves, and the choices of attack and keeper. */
export class AutoPlayPanel {
  private readonly panel: Node;
  private readonly changeHalf: Node;

  constructor(private readonly editor: EmbattleView) {
    const { ui } = editor;
    this.panel = ui.find('bot/auto')!;
    this.changeHalf = ui.find('bot/changeHalf')!;

    const close = () => setShown(this.panel, false);
    editor.onClick(ui.find('bot/menu/btn_auto'), () => this.open());
    editor.onClick(this.panel, close);
    editor.onClick(this.changeHalf, () => this.switchHalf());
    this.eachChoice((button, place, option) => editor.onClick(button, () => this.choose(place, option)));
    core.message.on(Events.Event_Guide_embattleAuto_close, close, editor);
  }

  show(): void {
    const { editor } = this;
    const { autoPlayed, halfType } = editor.model;
    this.changeHalf.active = !!autoPlayed;
    if (!autoPlayed) return;
    this.showMarks();
    // The half on show is pressed in, behind the other one.
    const current = this.changeHalf.find(HALVES[halfType])!;
    current.siblingIndex = 0;
    for (const half of this.changeHalf.children) {
      const picture = half === current ? 'sprite_btn_hide' : 'sprite_btn_show';
      editor.setSpriteFrame2(half.find('sprite_btn'), picture, GameModule.Embattle);
    }
  }

  private get choices(): string[] {
    const chosen = this.editor.model.own.aiParam?.split(',') ?? [];
    return LINES.map((_, place) => chosen[place] || OPTIONS[0]);
  }

  private open(): void {
    if (this.editor.model.autoPlayed) this.panel.active = true;
    else toast('text00664');
  }

  private switchHalf(): void {
    const { model, show } = this.editor;
    model.fetchHalf(model.halfType === Half.first ? Half.second : Half.first, show);
  }

  private choose(place: number, option: string): void {
    const { choices } = this;
    choices[place] = option;
    this.editor.model.setAutoPlay(choices.join(), () => this.showMarks());
  }

  private showMarks(): void {
    this.eachChoice((button, place, option) => setShown(button?.find('sprite_choose'), this.choices[place] === option));
  }

  private eachChoice(visit: (button: Node | undefined, place: number, option: string) => void): void {
    for (const [place, line] of LINES.entries())
      for (const option of OPTIONS) visit(this.panel.find(`choose_line${line}_${option}/btn_choose`), place, option);
  }
}
