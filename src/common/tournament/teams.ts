import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { TournamentTeam } from '../../model/records/competitions/tournament';
import { Factory } from '../../widgets/cards/Factory';

/** Side of a badge at scale 1. */
const BADGE = 100;

type Emblem = Pick<TournamentTeam, 'countryPic' | 'role' | 'pic'>;

/** Fills a holder with a team's badge or flag. */
export function showEmblem(holder: MaybeNode, { countryPic, role, pic }: Emblem, isGray = false): void {
  if (!holder) return;
  const text = countryPic ?? role ?? pic;
  // A club's `pic` is a role string, which has several fields, or the key of a flag.
  const isFlag = !!text && text !== role && !text.includes(',');
  const badge = Factory.Instance.createBadgeNodeByStr(text, holder, holder.width / BADGE, isFlag);
  for (const sprite of badge.getAllBelow(Sprite)) sprite.gray = isGray;
}

/** A team without a name goes by its country's. */
export const nameOf = (team: TournamentTeam): string => team.name || (team.countryName ?? '');

export const serverText = (server: string | number): string => getText('text00413', server);

/** Fills a `teamPanel` of the kit. */
export function updateTeam(panel: MaybeNode, team: TournamentTeam, server: string): void {
  showEmblem(panel?.find('sprite_team'), team);
  setLabel(panel?.find('label_teamname'), nameOf(team));
  setLabel(panel?.find('label_unionname'), team.fifaInfo?.name ?? (team.name && team.countryName) ?? '');
  setLabel(panel?.find('label_server'), server);
}
