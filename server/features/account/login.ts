import { ServerType } from '../../../src/names/ServerType';
import { registerGateway } from '../../http/gateway';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { serverInfo } from '../../net/serverKinds';
import { type Account, accountData } from '../../world/Account';
import { isReadyName, readyAccount } from '../../world/accounts/readyAccounts';
import { hashPassword, isPassword, openSession } from '../../world/accounts/sessions';
import type { World } from '../../world/World';

/** Where a client goes after its login, and the session that it binds its socket to. */
export function enter(world: World, account: Account, host: string): object {
  const sessionId = openSession(account);
  // The page that this player had open before is out from now on.
  world.whenKept(() => account.link?.close());
  return {
    gateway: { sessionId, wssUrl: `ws://${host}/socket`, ...serverInfo(ServerType.Gateway) },
    gameServer: serverInfo(ServerType.GameServer),
  };
}

function makeAccount(world: World, userName: string, password: string, source = ''): Account {
  demand(userName.length >= 2 && userName.length <= 32, '账号长度应为2到32个字符');
  demand(!/[@\s\p{C}]/u.test(userName), '账号含有不能使用的字符');
  const account = world.createAccount(userName);
  Object.assign(accountData(account), { password: hashPassword(password, world.passwordCost), source });
  return account;
}

registerGateway('user@createUser', ({ world, query }) => {
  const userName = (query.get('userName') ?? '').trim();
  const password = query.get('password') ?? '';
  demand(password.length >= 3 && password.length <= 64, '密码长度应为3到64个字符');
  demand(!world.accountNamed(userName) && !isReadyName(userName), '该账号已被注册');
  makeAccount(world, userName, password, query.get('yx') ?? '');
  return {};
});

registerGateway('user@login', ({ world, query, host }) => {
  const userName = (query.get('userName') ?? '').trim();
  const password = query.get('password') ?? '';
  // A new name alone is enough to try the game: it makes an account without a password.
  const newcomer = () => (password === '' ? makeAccount(world, userName, '') : undefined);
  const account = world.accountNamed(userName) ?? readyAccount(world, userName) ?? newcomer();
  if (!account || !isPassword(password, accountData(account).password)) refuse('账号或密码错误');
  return enter(world, account, host);
});

// The connection has bound itself to the session by then. As after every request, the player is told what is new.
register('reconnect', () => ({}));
register('game@heartbeat', () => ({}));
register('player@loginFriend', () => serverInfo(ServerType.FriendServer));
register('player@loginChat', () => serverInfo(ServerType.ChatServer));
