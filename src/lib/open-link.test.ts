/*
 * Checks which addresses openLink passes on to the phone and that it never rejects. The phone's
 * side and the log are mocked, so a refusal shows only in openUrl not being called.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { openLink } from './open-link';
import { openUrl } from '@/platform/linking';

vi.mock('@/platform/linking');
vi.mock('@/util/log');
beforeEach(() => vi.clearAllMocks());

it.each([
  'https://shop.example/drip?from=app#hoses',
  'mailto:help@shop.example',
  'itms-services://?action=download-manifest&url=https%3A%2F%2Fapps.example',
  'market://details?id=shop',
])('opens %s', async address => {
  await openLink(address);
  expect(openUrl).toHaveBeenCalledExactlyOnceWith(address);
});

// The URL parser drops leading blanks and control characters, removes line breaks and lowercases
// the scheme, so the first four all read as javascript:. The last two don't parse and end in the
// same catch.
it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'DATA:text/html;base64,PHA+',
  'not an address',
  '',
])('refuses %j', async address => {
  await openLink(address);
  expect(openUrl).not.toHaveBeenCalled();
});

it('lives with a phone that has nothing to open it with', async () => {
  vi.mocked(openUrl).mockRejectedValue(new Error('No app'));
  await expect(openLink('https://shop.example/')).resolves.toBeUndefined();
});
