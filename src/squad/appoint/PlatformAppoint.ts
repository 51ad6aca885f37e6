/*
 * Draws the posts for friends and lets the player invite someone into a free seat. show asks for
 * the posts, draw fills the lines that the scene already has, and the friends in the seats go on
 * to the host as one flat list. A tap on a free seat shares an invitation that carries the post
 * and the player who sent it.
 */
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';
import { hostSettings } from '../../platform/sdk/hostSettings';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { showPostHead } from './postHead';
import type { InvitePost } from './records';
import { holderOf, percentOf, SEATS } from './rules';

const SHARE_TITLE = '好友齐聚，共建最强球队！';

function invite({ type }: InvitePost): void {
  const { playerName, playerId, userId } = User.Instance;
  SdkManager.Instance.share(hostSettings.shareImage, SHARE_TITLE, () => {}, '', {
    parevent: 'appoint',
    parname: playerName,
    parplayerid: playerId,
    parindex: `${type}`,
    partime: `${platform().clock.now()}`,
    paruserId: userId,
  });
}

/** The posts that friends on the host take, when they open the game through an invitation. */
export class PlatformAppoint {
  constructor(private readonly view: BaseView) {}

  show(): void {
    // A reply without appointInfo counts as an empty list: the lines are switched off and the host
    // gets no entries.
    Network.Instance.send(
      Actions.StructureGetInviteAppointInfo,
      this.view.whileOpen(({ data }) => this.draw(data.appointInfo ?? [])),
    );
  }

  private draw(posts: InvitePost[]): void {
    for (const [k, line] of this.view.getNode('window/platformAppoint/layout')!.children.entries()) {
      line.active = k < posts.length;
      if (line.active) this.fill(line, posts[k]);
    }
    // The host draws its users' pictures itself.
    const friends = posts.flatMap(post => SEATS.map(seat => holderOf(post.indexInfo[seat])));
    // Free seats stay in the list with empty texts, so that an index keeps standing for a place:
    // the third seat of the second post is entry 1 * 3 + 2 = 5 and has index 6.
    const data = friends.map((friend, i) => ({
      index: i + 1,
      avatarUrl: friend?.extInfo ?? '',
      name: friend?.name ?? '',
    }));
    SdkManager.Instance.sdk?.postMessageToOpenDataContext('appoint', { data });
  }

  private fill(line: Node, post: InvitePost): void {
    const { view } = this;
    // Here the two decimals are kept, so 0.1234 reads as 12.34, where AppointView shows 13.
    showPostHead(view, line, post, percentOf(post.allEffect));
    for (const seat of SEATS) {
      const card = line.find(`card${seat + 1}`)!;
      const friend = holderOf(post.indexInfo[seat]);
      view.setShown(card.find('add'), !friend);
      view.setShown(card.find('taken'), !!friend);
      if (friend) view.setLabel(card.find('taken/txt'), getText('text00352', friend.effect));
      // On a taken seat `??` stops at the friend, and nothing is shared.
      view.onClickNode(card, () => friend ?? invite(post));
    }
  }
}
