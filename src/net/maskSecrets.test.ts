import { expect, it } from 'vitest';
import { maskSecrets } from './maskSecrets';

it.each([
  ['command=user@login&password=s3cret&ip=1', 'command=user@login&password=***&ip=1'],
  ['{"sessionId":"s3\\"cret","accessToken" : "s3cret","id":7}', '{"sessionId":***,"accessToken" : ***,"id":7}'],
  ['{"content":"{\\"token\\":\\"s3cret\\",\\"id\\":7}"}', '{"content":"{\\"token\\":***,\\"id\\":7}"}'],
])('masks %s', (text, masked) => {
  expect(maskSecrets(text)).toBe(masked);
});

// Recorded matches come as one long word.
it('takes no longer for a text without blanks', () => {
  const report = 'ab12'.repeat(500_000);
  expect(maskSecrets(report)).toBe(report);
});
