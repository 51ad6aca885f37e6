import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { ShowWindow } from '../../model/modelSlots';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Actions, Network } from '../../net/Network';

interface CoffeeInvite {
  playerName: string;
  roomId: string | number;
  matchKey?: string;
}

/** Offers the waiting invitations to the coffee house one after another, until the player accepts one. */
export class CoffeeInvites {
  private coffeeList: CoffeeInvite[] = [];

  constructor(private readonly ask: ShowWindow) {}

  fetch(onAccepted: () => void): void {
    Network.Instance.send(Actions.CoffeeGetInviteList, ({ data }) => {
      this.coffeeList = data.inviteList ?? [];
      this.offerNext(onAccepted);
    });
  }

  private offerNext(onAccepted: () => void): void {
    const invite = this.coffeeList.shift();
    if (!invite) return;
    const answer = (action: ActionRecord, then: () => void) => () =>
      Network.Instance.send(action, then, invite.roomId, invite.matchKey ?? '');
    this.ask(
      getText('text01765', ColorAuto.orange, escapeText(invite.playerName)),
      getText('text01796'),
      getText('text01238'),
      answer(Actions.CoffeeAccept, () => this.accept(onAccepted)),
      answer(Actions.CoffeeRefuse, () => this.offerNext(onAccepted)),
    );
  }

  private accept(onAccepted: () => void): void {
    this.coffeeList = [];
    User.Instance.coffeeBubble = 0;
    core.message.dispatchEvent(Events.Event_TopAround_updateCoffeeBuble);
    onAccepted();
  }
}

declare module '../../net/Replies' {
  interface Replies {
    'fifaCoffee@getInviteList': { inviteList?: CoffeeInvite[] | null };
  }
}
