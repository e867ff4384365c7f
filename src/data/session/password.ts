/** The fewest characters of a new password. */
export const minimumPasswordLength = 8;

export type PasswordRule = 'must-match-confirmation' | 'must-have-digit' | 'password-too-short';

const hasDigit = (text = ''): boolean => /\d/.test(text);

/** The rules that a new password breaks; none when it may be taken. */
export function validatePassword(password = '', confirmation = ''): ReadonlySet<PasswordRule> {
  const broken = new Set<PasswordRule>();
  if (password !== confirmation) broken.add('must-match-confirmation');
  if (!hasDigit(password)) broken.add('must-have-digit');
  if (password.length < minimumPasswordLength) broken.add('password-too-short');
  return broken;
}
