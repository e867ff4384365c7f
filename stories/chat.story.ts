/*
 * These stories play both ends of a support chat: the page is the person, and the simulator's
 * contact is the agent. openAtHome has to come first, since it stops the simulator from answering
 * by itself. Once the chat is open on the screen, ask begins it and returns the contact to speak
 * as. A contact's identity shows whether a chat went on or a new one began. say and endChat wait
 * for their effect, so the steps after them start from a settled state.
 */
import { type App, expect, test } from './fixtures';
import { exactButton as button } from './screen';

const said = ({ page }: App, text: string | RegExp) => page.getByText(text);
const input = ({ page }: App) => page.getByRole('textbox', { name: 'Message' });

async function openAtHome(app: App): Promise<void> {
  // Whoever plays the agent does it here.
  app.simulator.support.isManned = false;
  await app.openAs('demo@tavlo.test', '', 'front_garden');
}

/** Begins a chat; the answer is the support's end of it. */
async function ask(app: App) {
  await button(app.page, 'Chat now').click();
  // The message box shows that the chat has begun. Reading the contact before that could return
  // the one of an earlier chat.
  await expect(input(app)).toBeVisible();
  return app.simulator.support.contact;
}

async function say(app: App, text: string): Promise<void> {
  await input(app).fill(text);
  await button(app.page, 'Send').click();
  // The agent's side has to have heard the text, so a fault that is added afterwards can't hit
  // this message.
  await expect.poll(() => app.simulator.support.contact.heard).toContain(text);
}

async function endChat(app: App): Promise<void> {
  await button(app.page, 'End the chat').click();
  // The page and the dialog each have a button of this name; the one inside the dialog confirms.
  await app.page.getByRole('dialog').getByRole('button', { name: 'End the chat' }).click();
  await expect(said(app, 'This chat has ended.')).toBeVisible();
  // A dialog that is still closing could catch the next press.
  await expect(app.page.getByRole('dialog')).toBeHidden();
}

test('people chat with the support while they use the app, and nobody finds it after them', async ({
  app,
}) => {
  const { page, simulator } = app;
  await openAtHome(app);
  await button(app.page, 'Chat with support').click();
  const ana = await ask(app);
  ana.say('Hello Robin, how can I help?');
  await expect(said(app, 'Hello Robin, how can I help?')).toBeVisible();
  await say(app, 'Zone 5 is dry.');
  ana.read();
  await expect(said(app, /^Read · \d+:\d\d\sAM$/)).toBeVisible();
  ana.join();
  await expect(said(app, /^Tavlo support joined · \d+:\d\d\sAM$/)).toBeVisible();
  ana.type();
  await expect(page.getByLabel('Support is typing')).toBeVisible();

  // They look at their garden meanwhile, and a dot says when there is an answer.
  await button(app.page, 'Close').click();
  // The plain name comes first, so the "new messages" in the next name must stem from what Ana
  // says in between.
  await expect(button(app.page, 'Chat with support')).toBeVisible();
  ana.say('Is its wire loose?');
  await button(app.page, 'Chat with support, new messages').click();
  await expect(said(app, 'Is its wire loose?')).toBeVisible();
  // The answer itself ends the typing sign; Ana does nothing else to clear it.
  await expect(page.getByLabel('Support is typing')).toBeHidden();
  await endChat(app);
  expect(ana.isOver).toBe(true);

  // The phone's back button leads out of the chat, too.
  await page.keyboard.press('Escape');
  await button(app.page, 'Chat with support').click();
  const next = await ask(app);
  // Ending a chat is final: the next one has another contact, and the old lines are gone from the
  // screen.
  expect(next).not.toBe(ana);
  await expect(said(app, 'Is its wire loose?')).toBeHidden();
  next.say('Hello again');
  await expect(said(app, 'Hello again')).toBeVisible();

  // In the middle of it they sign out, and somebody else takes the phone.
  await button(app.page, 'Close').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Profile').click();
  await button(app.page, 'Log out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await expect(button(app.page, 'Log in')).toBeVisible();
  // Signing out has to end the chat at the agent's side as well, which takes a moment to get
  // there.
  await expect.poll(() => next.isOver).toBe(true);
  await expect(button(app.page, 'Chat with support')).toBeHidden();
  await page.getByLabel('Email', { exact: true }).last().fill('kim@tavlo.test');
  await page.getByLabel('Password', { exact: true }).last().fill('green-garden');
  await button(app.page, 'Log in').click();
  await button(app.page, 'Chat with support').first().click();
  await expect(button(app.page, 'Chat now')).toBeVisible();
  // The two are Ana's chat and the next one. Kim has opened the panel without beginning a third,
  // and sees an offer to chat and not what was said before.
  expect(simulator.support.contacts).toHaveLength(2);
});

test('who comes back after the phone has ended the app goes on with the same agent', async ({ app }) => {
  const { page, simulator } = app;
  // A reload drops all that the page held in memory, as the end of the app would. What goes on
  // afterwards must come from storage or from the support.
  const askAgain = async () => {
    await page.reload();
    await button(page, 'Chat with support').click();
    return ask(app);
  };
  await openAtHome(app);
  await button(page, 'Chat with support').click();
  const ana = await ask(app);
  await say(app, 'Zone 5 is dry.');
  ana.say('Is its wire loose?');
  await expect(said(app, 'Is its wire loose?')).toBeVisible();
  // toBe compares identity, so this is the very same contact and not one that looks alike.
  expect(await askAgain()).toBe(ana);
  await expect(said(app, 'Is its wire loose?')).toBeVisible();
  await endChat(app);
  expect(await askAgain()).not.toBe(ana);
  expect(simulator.support.contacts).toHaveLength(2);
});

test('a chat that can’t begin or breaks is told and goes on, and no word is lost', async ({ app }) => {
  const { page, simulator } = app;
  await openAtHome(app);
  await button(app.page, 'Chat with support').click();
  // The fault is in place before the first press, so the chat fails at its beginning. The returned
  // function lifts it before the second try.
  const backOnline = simulator.faults.add({ path: '/chat/*', fault: 'dropsConnection' });
  await button(app.page, 'Chat now').click();
  await expect(said(app, 'We can’t reach support')).toBeVisible();
  backOnline();
  await button(app.page, 'Try again').click();
  await expect(input(app)).toBeVisible();
  const ana = simulator.support.contact;
  await say(app, 'Zone 5 is dry.');

  // The first message has already been heard, so this fault hits just the second one, whose text
  // must stay in the box.
  const gone = simulator.faults.add({ path: '/chat/*', fault: 'dropsConnection' });
  await input(app).fill('It was loose.');
  await button(app.page, 'Send').click();
  await expect(said(app, 'Not sent.')).toBeVisible();
  await expect(input(app)).toHaveValue('It was loose.');
  ana.cut();
  await expect(said(app, 'We lost the connection.')).toBeVisible();
  // Ana speaks while the person is cut off; the line has to turn up once the chat is taken up
  // again.
  ana.say('Are you there?');
  gone();
  await button(app.page, 'Chat now').click();
  await expect(said(app, 'Are you there?')).toBeVisible();
  await expect(input(app)).toHaveValue('It was loose.');
  await button(app.page, 'Send').click();
  // Comparing the whole list proves the order, and that the failed message arrived once and not
  // twice.
  await expect.poll(() => ana.heard).toEqual(['Zone 5 is dry.', 'It was loose.']);
  await expect(page.getByText('It was loose.')).toHaveCount(1);
});

test('the chat is pulled in from the edge, and stays where people read', async ({ app }) => {
  const { page } = app;
  const line = (number: number) => page.getByText(`Line ${number}`, { exact: true });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAtHome(app);
  await expect(button(app.page, 'Chat with support')).toBeVisible();
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  // The mouse moves in ten steps, so the page sees a drag and not a jump.
  const pull = async (from: number, to: number) => {
    await page.mouse.move(from, height / 2);
    await page.mouse.down();
    await page.mouse.move(to, height / 2, { steps: 10 });
    await page.mouse.up();
  };
  // A pull of 55 pixels from the edge is too short to open the chat; the next one goes to a
  // quarter of the width and does.
  await pull(width - 5, width - 60);
  await expect(button(app.page, 'Chat now')).toBeHidden();
  await pull(width - 5, width / 4);
  const ana = await ask(app);
  for (let number = 1; number <= 30; number += 1) ana.say(`Line ${number}`);
  await expect(line(30)).toBeInViewport();
  // Wheel events go to what lies under the pointer, so it has to be over the lines before they are
  // scrolled.
  await line(25).hover();
  await page.mouse.wheel(0, -600);
  await expect(line(30)).not.toBeInViewport();
  ana.type();
  await expect(page.getByLabel('Support is typing')).toBeAttached();
  ana.say('Line 31');
  await expect(line(31)).toBeAttached();
  // Twenty frames give a scroll that comes late the time to happen. Without them the next check
  // could pass before the view had moved.
  await page.evaluate(async () => {
    for (let frame = 0; frame < 20; frame += 1) await new Promise(requestAnimationFrame);
  });
  await expect(line(31)).not.toBeInViewport();
  // Sending something oneself leads back to the end, unlike a line from the agent.
  await say(app, 'Thanks');
  await expect(line(31)).toBeInViewport();
});
