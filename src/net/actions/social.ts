/*
 * Spreads its records over three servers, and chat itself over two: chat@send goes to the game
 * server, chat@sendGlobal to the chat server with the same three slots.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Property and command are independent strings, so MailReceiveItem can be renamed without touching
 * mail@recieveItem, which goes to the server.
 */
const game = toServer(ServerType.GameServer);
/**
 * friends@search is no question for isQuestion, while friends@getList is.
 */
const friend = toServer(ServerType.FriendServer);
/**
 * This server has its own heartbeat command, apart from game@heartbeat.
 */
const chat = toServer(ServerType.ChatServer);

/** Chat, friends and mail. */
export const socialActions = {
  ChatGetInfo: game('chat@getInfo', 'chatType={}'),
  // The blank is part of the command.
  ChatSend: game('chat@send ', 'target={}&msg={}&chatType={}'),
  ChatGlobalSend: chat('chat@sendGlobal', 'target={}&msg={}&chatType={}'),
  ChatGetGlobalInfo: chat('chat@getGlobalInfo', 'chatType={}'),
  ChatAddGlobalGroup: chat('chat@addChatGroup', 'chatType={}'),
  ChatRemoveGlobalGroup: chat('chat@removeChatGroup', 'chatType={}'),
  ChatHeartBeat: chat('chat@heartbeat'),

  FriendAccept: friend('friends@accept', 'friendId={}'),
  FriendRefuse: friend('friends@refuse', 'friendId={}'),
  FriendGetApplyList: friend('friends@getApplyList'),
  FriendDelFriend: friend('friends@delFriend', 'friendId={}'),
  // The blank is part of the command.
  FriendAddFriend: friend('friends@addFriend ', 'friendId={}'),
  FriendGetList: friend('friends@getList'),
  FriendSearch: friend('friends@search', 'name={}'),

  MailGetInfo: game('mail@get'),
  MailReceiveItem: game('mail@recieveItem', 'mailId={}'),
  MailReceiveAll: game('mail@recieveAll'),
  MailDeleteRead: game('mail@deleteRead'),
  MailDelete: game('mail@delete', 'mailId={}'),
  MailRead: game('mail@read', 'mailId={}'),
};
