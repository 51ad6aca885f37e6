import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { openCoachDetail } from '../../widgets/cards/detailDialogs';
import { SubPanel } from '../frame/SubPanel';
import { PointTrack } from '../frame/tracks/PointTrack';
import { pointsOf } from '../frame/tracks/pointSteps';
import type { NegotiationInfo } from './records';

type Negotiation = NegotiationInfo & { edition: number };

/** The milestones of the talks' score; the last gives a coach. */
export class CoachTanpan extends SubPanel<Negotiation> {
  protected readonly prefab = 'tanpan/prefab_tanpancoachView';
  private track!: PointTrack;

  constructor(
    root: BaseView,
    private readonly claim: () => void,
  ) {
    super(root);
  }

  protected override init(): void {
    this.track = new PointTrack(this.root, this.path('window/tableview'), 'tanpan/prefab_lineNode', this.claim);
  }

  protected draw({ taskList, leftTime, edition }: Negotiation): void {
    const { root } = this;
    const last = taskList.at(-1);
    const coach = last?.reward[0];
    root.setSpriteNode(this.part('window/sprite_role'), `tanpan/sprite_coach${edition}`, root.module);
    setLabel(
      this.part('window/sprite_header/label_note'),
      coach ? getText('text02037', last.request.target, coach.name) : '',
    );
    setLabel(this.part('window/scoreNode/lb_score'), getText('text00289', pointsOf(taskList)));
    setLabel(this.part('window/cd/txt'), Tool.ms2DHM3(leftTime) ?? '');
    root.onClickNode(this.part('window/btn_Detail'), () => coach && openCoachDetail(coach));
    this.track.show(taskList);
    this.track.scrollToOpenStep();
  }
}
