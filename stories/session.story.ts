/*
 * Walks through the life of a session: logging in, making an account, resetting a password,
 * logging out and linking a partner's account. The stories type into the real forms by their
 * labels and press buttons by their exact names, while the simulator plays the cloud. Its faults
 * delay or drop answers at a chosen path, and its tables and mails show what the cloud has stored.
 * Faults are set just before the step that they should hit, since the requests before it have to
 * succeed.
 */
import { type App, expect, test } from './fixtures';
import { exactButton as button } from './screen';

const password = 'green-garden';

/** On the screen that shows: those below it stay as they are. */
const field = ({ page }: App, label: string) => page.getByLabel(label, { exact: true }).last();
/**
 * Exact, so that a longer sentence which contains the text doesn't count.
 */
const said = ({ page }: App, text: string) => page.getByText(text, { exact: true });

/**
 * Fills the fields one after the other, in the order in which they are written. Each label has to
 * match in full: "Password" must not find "Repeat your password".
 */
async function fill(app: App, fields: Readonly<Record<string, string>>): Promise<void> {
  for (const [label, text] of Object.entries(fields)) await field(app, label).fill(text);
}

/**
 * Only sends the form and doesn't wait for the outcome, so that it serves refused attempts too.
 * Callers check what appears next.
 */
async function logIn(app: App, email: string, secret = password): Promise<void> {
  await fill(app, { Email: email, Password: secret });
  await button(app.page, 'Log in').click();
}

/**
 * The name of a timer stands for a loaded garden. It may show in several places, and a check on
 * more than one match would fail, hence the first.
 */
const home = ({ page }: App) => page.getByText('Front garden').first();
const gettingStarted = ({ page }: App) => page.getByRole('heading', { name: 'Getting started' });

test('a wrong password is told and the email stays; the right one opens the garden for good', async ({
  app,
}) => {
  await app.open();
  // The capital letter is deliberate: the same spelling stays in the field and is accepted below
  // with the right password, so case in an email must not matter.
  await logIn(app, 'Demo@Tavlo.test', 'blue-garden');
  const dialog = app.page.getByRole('dialog');
  await expect(dialog).toContainText('email and password don’t match');
  await button(app.page, 'OK').click();
  await expect(dialog).toBeHidden();
  await expect(field(app, 'Email')).toHaveValue('Demo@Tavlo.test');

  await field(app, 'Password').fill(password);
  // The return key has to send the form just as the button does.
  await field(app, 'Password').press('Enter');
  await expect(home(app)).toBeVisible();
  // Only a session kept on the phone survives this, as a reload drops everything in memory.
  await app.page.reload();
  await expect(home(app)).toBeVisible();
});

test('people without a network read that, and log in once it is back', async ({ app }) => {
  await app.open();
  await expect(button(app.page, 'Log in')).toBeVisible();
  // Added only once the form shows, so that the log-in itself is the request that fails.
  app.simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  await logIn(app, 'demo@tavlo.test');
  await expect(app.page.getByRole('dialog')).toContainText('Your phone is offline');
  await button(app.page, 'OK').click();

  app.simulator.faults.clear();
  // Now the log-in gets through and only the list of devices fails. That is told by an alert on
  // the page with a way to try again, not by the dialog from before.
  app.simulator.faults.add({ path: '/api/devices', fault: 'dropsConnection' });
  await button(app.page, 'Log in').click();
  await expect(app.page.getByRole('alert')).toContainText('We couldn’t load your garden');
  app.simulator.faults.clear();
  await button(app.page, 'Try again').click();
  await expect(home(app)).toBeVisible();
});

test('a new account is refused for a taken email, then made, and hears from its garden', async ({ app }) => {
  const { page, simulator } = app;
  await app.open();
  // Typed on the log-in screen, to see that the form for a new account takes it over.
  await field(app, 'Email').fill('kim@tavlo.test');
  await button(app.page, 'Create account').click();
  // Both screens have a button of this name. The locator picks the last visible one each time it
  // is used, so from here on it means the one on the form.
  const create = button(app.page, 'Create account');
  await expect(field(app, 'Email')).toHaveValue('kim@tavlo.test');

  // The space at the end is meant: the form is later sent with it, so the comparison of the two
  // emails has to ignore it.
  await fill(app, { 'First name': 'Ada', 'Last name': 'Park', 'Repeat your email': 'kim@tavlo.test ' });
  // "roses" has five characters and no digit, so it breaks both rules at once, and "rose" differs
  // from it. "roses-for-2" below has eleven characters and a digit, and passes.
  await fill(app, { Password: 'roses', 'Repeat your password': 'rose' });
  await expect(said(app, 'It needs a number. It needs at least 8 characters.')).toBeVisible();
  await expect(said(app, 'The two passwords aren’t the same.')).toBeVisible();
  await field(app, 'Repeat your password').press('Enter');
  await expect(create).toBeDisabled();
  expect(app.asked(), 'the return key sends no unfinished form').not.toContain('POST /api/users');

  await page.getByRole('link', { name: 'How we use your data' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { level: 2 })).toHaveCount(6);
  await button(app.page, 'Back').click();

  await fill(app, { Password: 'roses-for-2', 'Repeat your password': 'roses-for-2' });
  await create.click();
  await expect(said(app, 'There’s already an account with this email.')).toBeVisible();

  // Only the emails are typed again. The names and passwords have to outlive the refusal, or the
  // return key would send an incomplete form.
  await fill(app, { Email: 'ada@tavlo.test', 'Repeat your email': 'ada@tavlo.test' });
  await field(app, 'Repeat your password').press('Enter');
  await button(app.page, 'Yes, tell me').click();
  await expect(gettingStarted(app)).toBeVisible();
  // The id is given by the cloud, so the account is looked up by its email. The subscription below
  // has to carry that same id.
  const user = simulator.tables.users.all.find(({ email }) => email === 'ada@tavlo.test');
  expect(user).toMatchObject({
    first_name: 'Ada',
    preferences: { units: 'imperial', push_notifications: true, notify_device_fault: true },
  });
  // The cloud knows where to send them, without another start of the app.
  await expect
    .poll(() => simulator.tables.mobile_push_subscriptions.all)
    .toMatchObject([{ user_id: user?.id }]);
  await page.reload();
  await expect(button(app.page, 'Log in')).toBeHidden();
});

test('who leaves while their account is made reads that it is ready, and logs in with it', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.open();
  // Pressed with both fields empty: each one gets its own message.
  await button(app.page, 'Log in').click();
  await expect(said(app, 'Enter your email.')).toBeVisible();
  await expect(said(app, 'Enter your password.')).toBeVisible();
  await button(app.page, 'Create account').click();
  const [email, secret] = ['ada@tavlo.test', 'roses-for-2'];
  await fill(app, { 'First name': 'Ada', 'Last name': 'Park', Email: email, 'Repeat your email': email });
  await fill(app, { Password: secret, 'Repeat your password': secret });
  // Late enough for Back to be pressed before the answer comes. The account is made all the same,
  // and the news has to reach the screen that people went back to.
  simulator.faults.add({ path: '/api/users', fault: 'answersLate', ms: 800 });
  await button(app.page, 'Create account').click();
  await button(app.page, 'Back').click();
  await expect(page.getByRole('alert')).toContainText('Your account is ready. You can log in with it now.');
  // Nothing is typed here, so the log-in form has to hold the new email and password already.
  await button(app.page, 'Log in').click();
  await expect(gettingStarted(app)).toBeVisible();
});

test('who forgot the password gets a code, and logs in with a new one', async ({ app }) => {
  const { simulator } = app;
  await app.open();
  await field(app, 'Email').fill('nobody@tavlo.test');
  await button(app.page, 'Forgot your password?').click();
  await button(app.page, 'Send reset code').click();
  await expect(said(app, 'There’s no account with this email.')).toBeVisible();
  // Editing the email has to take the complaint away at once, before anything is sent again.
  await field(app, 'Email').fill('Demo@tavlo.test');
  await expect(said(app, 'There’s no account with this email.')).toBeHidden();
  await button(app.page, 'Send reset code').click();

  // Two mistakes at once. The differing passwords are told first, and the wrong code only after
  // they match.
  await fill(app, {
    'Reset code': '0',
    'New password': 'roses-for-2',
    'Repeat your password': 'roses-for-3',
  });
  await button(app.page, 'Save new password').click();
  await expect(said(app, 'The two passwords aren’t the same.')).toBeVisible();
  await field(app, 'Repeat your password').fill('roses-for-2');
  await button(app.page, 'Save new password').click();
  await expect(said(app, 'This reset code isn’t right, or it has expired.')).toBeVisible();
  // The simulator keeps the mails it would send, so the real code can be read from there.
  await field(app, 'Reset code').fill(simulator.accounts.mails[0]?.password_reset_token ?? '');
  await button(app.page, 'Save new password').click();

  await expect(said(app, 'Your new password is saved. You can log in with it now.')).toBeVisible();
  await expect(field(app, 'Password')).toHaveValue('');
  await logIn(app, 'demo@tavlo.test', 'roses-for-2');
  await expect(home(app)).toBeVisible();
});

test('who logs out while their garden loads leaves nothing behind, on the phone or on the line', async ({
  app,
}) => {
  const { page, simulator } = app;
  const sockets = new Set<unknown>();
  // Listens before the app opens, because the page only reports sockets that are opened later.
  // Each one leaves the set as it closes, so the size is the number still open.
  page.on('websocket', socket => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  const kept = async () => {
    const keys = await page.evaluate(() => Object.keys(localStorage));
    return keys.filter(key => !key.includes('mmkv-dbs/'));
  };

  await app.open();
  // Five seconds leave time to log out while the list is still on its way. The call gives back a
  // function that ends this one fault.
  const heal = simulator.faults.add({ path: '/api/devices', fault: 'answersLate', ms: 5_000 });
  await logIn(app, 'demo@tavlo.test');
  await expect(said(app, 'Loading your devices…')).toBeVisible();
  // Shows that the session is stored under this key, so that its absence after the log-out means
  // something.
  expect(await kept()).toContain('mmkv-db-instance-common/session');
  await button(app.page, 'Log out').click();
  heal();

  await expect(button(app.page, 'Log in')).toBeVisible();
  // Recording starts only when the log-in screen shows, so requests that belong to the log-out
  // itself aren't counted. The wait then gives stragglers time to appear.
  const sent: string[] = [];
  page.on('request', request => sent.push(`${request.method()} ${request.url()}`));
  await page.waitForTimeout(1_200);
  expect(sent).toEqual([]);
  expect(sockets.size).toBe(0);
  await expect(button(app.page, 'Log in')).toBeVisible();
  expect(await kept(), 'but a new id of this installation').toEqual(['mmkv-db-instance-common/nebix-app-id']);

  // A second person on the same phone. The stored text as a whole, keys and values, must hold
  // nothing of the first one's name, email or timer.
  await logIn(app, 'new@tavlo.test');
  await expect(gettingStarted(app)).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/demo|Robin|front_garden/);
});

test('a partner’s page leads back as soon as people have agreed there, and only once', async ({ app }) => {
  const { page, simulator } = app;
  // The address of the partner's page is itself part of an address, so its special characters have
  // to be encoded, which this class does.
  const params = new URLSearchParams({
    uri: `${simulator.url}/consent/flume/demo`,
    title: 'Flume',
    'on-auth-finished-path': 'forms.my-tavlo.flume-auth.state',
  });
  await app.openAs('demo@tavlo.test', `my-tavlo.html-screen-with-auth?${params}`);
  const partner = page.frameLocator('iframe');
  await expect(page.getByRole('heading', { name: 'Flume' })).toBeVisible();
  await partner.getByRole('link', { name: 'Allow' }).click();
  await expect(page.locator('iframe')).toBeHidden();
  await expect(home(app)).toBeVisible();
  // The page going away isn't proof enough: the cloud must have noted the link too.
  expect(simulator.tables.users.find('demo')?.has_flume).toBe(true);
});
