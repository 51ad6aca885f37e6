import { FuncId } from '../../../../src/names/FuncId';
import { LaolunsiStep } from '../../../../src/names/society/plazaScenes';
import { demand } from '../../../net/Refusal';
import { register } from '../../../net/registry';
import { onEveryVisit } from '../../../world/accounts/visits';
import { defineCommand } from '../../../world/commands';
import { demandOpen } from '../../../world/functions';
import { readSpot } from '../Gathering';
import { admit, audience, reseat, seatOf, throwFlower } from './hall';
import { callShow, guidedShow, inviteToShow, isShowOn, minutesToNextShow } from './programme';

onEveryVisit(inviteToShow);

register('laurens@checkEnter', ({ account, world }) => {
  demandOpen(account, FuncId.Laolunsi);
  demand(isShowOn(world), `下一场演出${minutesToNextShow(world)}分钟后入场`);
  return {};
});

for (const command of ['laurens@enter', 'laurens@refresh'] as const)
  register(command, ({ account, args }) => {
    demandOpen(account, FuncId.Laolunsi);
    return admit(account, readSpot(args));
  });

register('laurens@createGuideLaurens', ({ account, world, args }) => {
  demandOpen(account, FuncId.Laolunsi);
  return admit(account, readSpot(args), guidedShow(world));
});

register('laurens@guideRefreshView', ({ account, args }) => {
  demandOpen(account, FuncId.Laolunsi);
  const { ownShow } = seatOf(account);
  const record = admit(account, readSpot(args), ownShow);
  return { ...record, laurensFinish: Number(!ownShow || record.step === LaolunsiStep.quit) };
});

for (const command of ['laurens@sendFlower', 'laurens@guideSendFlower'] as const)
  register(command, ({ account }) => {
    throwFlower(account);
    return {};
  });

register('laurens@move', ({ account, args }) => {
  audience.move(account, readSpot(args));
  return {};
});

register('laurens@leave', ({ account }) => {
  audience.rooms.leave(account);
  return {};
});

defineCommand('show', (_account, world) => {
  callShow(world);
  reseat(world);
  for (const account of world.allAccounts()) inviteToShow(account);
});
