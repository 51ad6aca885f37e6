import { commonCells, RecordList } from '../../common/screen/RecordList';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { SubPanel } from '../frame/SubPanel';

interface Preview {
  title: string;
  members: PlayerRecord[];
}

/** The special players of a pool. */
export class OverLordCardsPreview extends SubPanel<Preview> {
  protected readonly prefab = 'prefab_cardsDetail';
  private cards!: RecordList<PlayerRecord>;

  protected override init(): void {
    this.cards = new RecordList(this.root, this.path('window/tbview'), commonCells.player, (card, player) =>
      CardFactory.Instance.setCommonRoleCard(card, player, false, false, true),
    );
  }

  protected draw({ title, members }: Preview): void {
    this.root.setLabel(this.part('window/txtTittle'), title);
    this.cards.showFromStart(members.filter(({ sp }) => sp === 1));
  }
}
