import { rankType } from '../../names/competitions/rankType';
import { Actions, Network } from '../../net/Network';
import type { Replies } from '../../net/Replies';
import type { QuizInfo, QuizShop, Ticket } from './records';

/** Holds the replies of the quiz while its window is open. After a refusal a slot stays as it was. */
export class GuessData {
  /** The newest first. */
  caipiaoData: Ticket[] = [];
  shopData?: QuizShop;
  rankData?: Replies['rank@getRankInfo'];

  constructor(public data: QuizInfo) {}

  /** A pick lasts as long as its match is listed. */
  refresData(done: () => void): void {
    Network.Instance.send(Actions.QuizGetInfo, ({ data }) => {
      for (const match of data.quiz) match.choose = this.data.quiz.find(({ id }) => id === match.id)?.choose;
      this.data = data;
      done();
    });
  }

  clearChoose(): void {
    for (const match of this.data.quiz) match.choose = undefined;
  }

  refreshCaipiao(done: () => void): void {
    Network.Instance.send(Actions.QuizGetRecord, ({ data }) => {
      this.caipiaoData = data.quizRecords.sort((a, b) => b.id - a.id);
      done();
    });
  }

  refreshShopData(done: () => void): void {
    Network.Instance.send(Actions.QuizGetShopInfo, ({ data }) => {
      this.shopData = data;
      done();
    });
  }

  refreshRankData(done: () => void): void {
    const take = ({ data }: { data: Replies['rank@getRankInfo'] }) => {
      this.rankData = data;
      done();
    };
    Network.Instance.send(Actions.GetRankInfo, take, rankType.quiz);
  }
}
