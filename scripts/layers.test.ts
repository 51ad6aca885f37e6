import { expect, it } from 'vitest';
import { importFault } from './layers.mjs';

it.each([
  ['src/core/ui/View.ts', 'src/engine/Node', false, true],
  ['src/engine/Node.ts', 'src/core/ui/View', false, false],
  ['src/engine/Node.ts', 'src/core/ui/View', true, false],
  ['src/core/core.ts', 'src/model/User', true, true],
  ['src/core/core.ts', 'src/model/User', false, false],
  ['src/features/mail/MailView.ts', 'src/features/bag/BagView', false, false],
  ['src/features/mail/MailView.ts', 'src/features/mail/MailModel', false, true],
  ['src/activities/sign/SignView.ts', 'src/features/mail/MailView', false, true],
  ['src/net/Network.ts', 'src/main', false, false],
  ['src/main.ts', 'src/activities/index', false, true],
  ['src/model/User.ts', 'server/world/World', true, false],
  ['content/kit/dialog.ts', 'src/engine/prefab', false, true],
  ['content/kit/dialog.ts', 'src/engine/prefab/types', true, true],
  ['content/kit/dialog.ts', 'src/engine/Node', true, false],
  ['server/socket.ts', 'src/net/frame/encode', false, true],
  ['server/socket.ts', 'src/model/User', false, false],
  ['server/socket.ts', 'src/model/User', true, true],
  ['server/socket.ts', 'content/catalogue/items', false, true],
])('%s importing %s (type only: %s) is allowed: %s', (from, to, isType, allowed) => {
  expect(importFault(from, to, isType) === undefined).toBe(allowed);
});
