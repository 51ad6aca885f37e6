import { beforeAll, expect, it, vi } from 'vitest';
import { CLAIMS } from './audit/findings';
import { Career } from './Career';

// What shops offer hangs on the moment at which their day begins: each time zone would give him another life.
vi.hoisted(() => {
  process.env.TZ = 'UTC';
});

const career = new Career(1);

beforeAll(() => career.live(), 400_000);

it.each(CLAIMS)('in sixty days of a new account, %s', (_claim, faultsOf) => {
  expect(faultsOf(career), 'see `npm run career -- --ledger`').toEqual([]);
});
