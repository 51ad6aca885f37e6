import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { PastChampion } from '../../../model/records/zone';
import { FINALS } from '../../../names/competitions/cup';
import { WindowDialog } from '../../screen/WindowDialog';
import { serverText } from '../teams';

/** Where the first champion stands, and how large: beside the second, and alone in the finals. */
const FIRST = { stage: { x: -212.7, scale: 1 }, finals: { x: 3.9, scale: 1.2 }, y: 5.9 };

/** What only the page of a stage shows. */
const STAGE_PARTS = ['tip', 'cup', 'shadow', 'intro', 'saiduan', 'teams/team2'];

/** The champions of past stages, a page for each. It opens on the latest. */
export abstract class ChampionsDialog<Champion extends PastChampion> extends WindowDialog {
  private list: Champion[] = [];
  private curRound = 1;

  protected abstract fetch(done: (list: Champion[]) => void): void;

  protected abstract describe(champion: Champion): { name: string; serverName: string };

  /** His emblem or his head; without him, an empty place. */
  protected abstract showPicture(slot: Node, champion?: Champion): void;

  private get maxRound(): number {
    return Math.max(1, ...this.list.map(({ round }) => round));
  }

  protected onOpen(): void {
    this.onClickNode('window/btnLast', () => this.setRound(this.curRound - 1));
    this.onClickNode('window/btnNext', () => this.setRound(this.curRound + 1));
    this.fetch(
      this.whileOpen(list => {
        this.list = [...list].sort((a, b) => a.matchGroup - b.matchGroup);
        this.setRound(this.maxRound);
      }),
    );
  }

  private setRound(round: number): void {
    const champions = this.list.filter(champion => champion.round === round);
    const season = champions[0]?.season;
    const isFinals = round === FINALS && !season;
    const caption = season ? getText('text00744', season) : getText('text00740', getText(Tool.charNumArray[round]));
    const slots = this.getNode('window/teams')!.children;
    const { x, scale } = isFinals ? FIRST.finals : FIRST.stage;
    this.curRound = round;
    this.setShown('window/btnLast', round > 1);
    this.setShown('window/btnNext', round < this.maxRound);
    this.setShown('window/finals', isFinals);
    for (const path of STAGE_PARTS) this.setShown(`window/${path}`, !isFinals);
    this.setLabel('window/saiduan/txt', caption);
    slots[0].setPosition(x, FIRST.y);
    slots[0].setScale(scale);
    for (const [i, slot] of slots.entries()) this.setTeamNode(slot, champions[i]);
  }

  private setTeamNode(slot: Node, champion?: Champion): void {
    const shown = champion && this.describe(champion);
    this.showPicture(slot, champion);
    setLabel(slot.find('txtName'), shown?.name ?? getText('text00741'));
    setLabel(slot.find('txtTeam'), champion?.fifaInfo.name ?? '');
    setLabel(slot.find('txtServer'), shown ? serverText(shown.serverName) : '');
  }
}
