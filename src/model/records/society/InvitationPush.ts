export interface Invitation {
  /** The room that `num` counts for; without it, `num` is the total. */
  matchKey?: string;
  num: number;
  clearAllInvite?: boolean;
}

/** The content of "push@coffeeInvite" and "push@fcmatchInvite". */
export interface InvitationPush {
  invite?: Invitation;
  event?: { event: { eventType: number; playerName: string } };
}

declare module '../../../net/Replies' {
  interface Replies {
    'push@coffeeInvite': InvitationPush;
    'push@fcmatchInvite': InvitationPush;
  }
}
