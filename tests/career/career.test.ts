import { beforeAll, expect, it } from 'vitest';
import { CLAIMS } from './audit/findings';
import { Career } from './Career';

const career = new Career(1);

beforeAll(() => career.live(), 400_000);

it.each(CLAIMS)('in sixty days of a new account, %s', (_claim, faultsOf) => {
  expect(faultsOf(career), 'see `npm run career -- --ledger`').toEqual([]);
});
