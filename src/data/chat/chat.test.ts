/*
 * Drives the chat through its public functions against a simulated service, and checks what people
 * would see in the store, what the agent has heard and which contacts are still open. The tests
 * share one simulator and one store, so each begins by ending the chat before it and starting the
 * app afresh. They speak for the agent through the simulator's contact, and slow or break the
 * service with faults, which last until the function that add returned is called or their times
 * are used up.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { endChat, leaveChat, onBlur, onFocus, sendMessage, startChat } from '.';
import { read, readMmkv, write } from '@/db/core';
import { logOut } from '@/data/session/logout';
import { startApp } from '@/data/testing/app';

/**
 * Hoisted code runs before the static imports are evaluated, so the globals are in place when the
 * chat modules load.
 */
const simulator = await vi.hoisted(async () => {
  // The library is made for browsers, and for phones, which have these names too.
  Object.assign(globalThis, { window: globalThis, self: globalThis });
  return (await import('@simulator/testing')).startForApp();
});
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const log = vi.spyOn(console, 'log').mockReturnValue();

beforeEach(async () => {
  // Ends what the last test left open before the simulator is reset, so that no old chat carries
  // on into the new one.
  endChat();
  simulator.reset();
  simulator.support.isManned = false;
  log.mockClear();
  await startApp(simulator);
  write('records.user', { id: 'demo', email: 'demo@tavlo.test', first_name: 'Robin', last_name: 'Green' });
  onFocus();
});

const chat = () => read('forms.chat.chat-session');
const shown = () => read('forms.chat.ui-state');
const connection = () => chat()?.state['connection-state'];
/**
 * An item without text gives an empty array, which flatMap drops, so only spoken words are
 * compared.
 */
const said = () => chat()?.messages.flatMap(({ message }) => message ?? []);
const until = (value: () => unknown, expected: unknown) =>
  vi.waitFor(() => expect(value()).toEqual(expected));

/** Resolves as soon as somebody has asked for that, answered or not. */
async function arrival(path: string): Promise<void> {
  // Waits with setImmediate, which the tests leave real when they fake setTimeout; with a faked
  // timer this loop would never go on.
  while (!simulator.requests.some(request => request.path === path))
    await new Promise(resolve => setImmediate(resolve));
}

async function begin() {
  await startChat();
  return simulator.support.contact;
}

async function say(text: string): Promise<void> {
  write('forms.chat.message', text);
  await sendMessage();
}

it('carries a whole conversation, and keeps its key to itself', async () => {
  // Not awaited yet, because the starting state is there only until the chat is connected.
  const start = startChat();
  expect(shown()).toBe('starting');
  await start;
  expect([shown(), connection()]).toEqual(['connected', 'connected']);
  const agent = simulator.support.contact;
  expect(simulator.requests.find(({ path }) => path === '/chat/customer_chat')).toMatchObject({
    body: { user: { id: 'demo', email: 'demo@tavlo.test', display_name: 'Robin Green' } },
    user_id: undefined,
  });
  agent.join();
  agent.say('Hello');
  await until(said, ['Hello']);
  await say('  Zone 5 is dry ');
  // Blank text is not sent: the agent has heard one message, and that one without the spaces
  // around it.
  await say('   ');
  expect(said()).toEqual(['Hello', 'Zone 5 is dry']);
  expect(agent.heard).toEqual(['Zone 5 is dry']);

  agent.read();
  await until(() => chat()?.state['last-read-customer-message-id'], chat()?.messages.at(-1)?.id);
  agent.type();
  await until(() => chat()?.state['agent-is-typing'], true);
  agent.say('Is its wire loose?');
  await until(said, ['Hello', 'Zone 5 is dry', 'Is its wire loose?']);
  // toEqual passes over undefined properties, so this also proves that the read mark is gone once
  // the agent has answered.
  expect(chat()?.state).toEqual({ 'connection-state': 'connected', 'agent-is-typing': false });

  // The stored copy has to match the one on the screen, as a later start takes up the conversation
  // again.
  const kept = readMmkv(['support_chats', agent.id], ['support_chats', agent.id]);
  expect(kept?.messages).toEqual(chat()?.messages);
  leaveChat();
  await until(shown, 'ended');
  expect([connection(), agent.isOver]).toEqual(['ended', true]);
  const printed = log.mock.calls.join('\n');
  for (const secret of [agent.participantToken, agent.connectionToken]) expect(printed).not.toContain(secret);
});

it('says that there is an answer while nobody looks, not that one’s own words have come back', async () => {
  const agent = await begin();
  const hasNews = () => read('forms.chat.has-unread-messages');
  onBlur();
  await say('Hello');
  expect(hasNews()).toBe(false);
  agent.join();
  await until(hasNews, true);
  // Looking clears the mark, so the next wait can be met only by the agent's new words.
  onFocus();
  onBlur();
  agent.say('Hello Robin');
  await until(hasNews, true);
  onFocus();
  expect(hasNews()).toBe(false);
  agent.say('How can I help?');
  await until(said, ['Hello', 'Hello Robin', 'How can I help?']);
  expect([hasNews(), shown()]).toEqual([false, 'connected']);
});

it('goes on with the same agent after a break, and begins anew once they are gone', async () => {
  const agent = await begin();
  const breakOff = async () => {
    // With every chat path failing, the library can't reconnect by itself after the cut, and the
    // connection ends up broken. The fault is lifted afterwards so that startChat can get through.
    const gone = simulator.faults.add({ path: '/chat/*', fault: 'dropsConnection' });
    agent.cut();
    await until(connection, 'broken');
    gone();
  };
  agent.say('Hello');
  await until(said, ['Hello']);
  await breakOff();
  agent.say('Are you there?');
  await startChat();
  // What the agent said during the break is caught up on, and the single contact shows that no
  // second chat was opened.
  expect([said(), simulator.support.contacts.length]).toEqual([['Hello', 'Are you there?'], 1]);

  write('forms.chat.reading-messages?', false);
  await breakOff();
  expect(read('forms.chat.has-unread-messages')).toBe(true);
  // The agent ends the chat while the connection is down, so the app can learn of it only later.
  // The next start then has to open a second contact with no messages.
  agent.end();
  onBlur();
  expect(shown()).toBeUndefined();
  await startChat();
  expect([said(), shown(), simulator.support.contacts.length]).toEqual([[], 'connected', 2]);
});

it('shows what was said while the connection was away for a moment', async () => {
  const agent = await begin();
  await say('Hello');
  await vi.waitFor(() => expect(agent.connections).toBe(1));
  // No fault is set here, so unlike in the test before, the connection comes back without another
  // startChat.
  agent.cut();
  agent.say('One moment');
  await until(said, ['Hello', 'One moment']);
  expect(connection()).toBe('connected');
});

it.each([
  ['no chat is opened', '/chat/customer_chat', 'dropsConnection'],
  ['the chat API answers nonsense', '/chat/customer_chat', 'answers'],
  ['the service lets nobody in', '/chat/participant/connection', 'answers'],
] as const)('can be tried again when %s', async (_name, path, fault) => {
  const over = simulator.faults.add({ path, fault, status: 403, body: '<h1>token</h1>' });
  await startChat();
  expect(shown()).toBe('error-starting');
  over();
  await startChat();
  expect(shown()).toBe('connected');
});

it('gives the words back that it can’t send, in front of those typed since, and sends them once', async () => {
  const agent = await begin();
  const over = simulator.faults.add({ path: '/chat/participant/message', fault: 'answers', status: 403 });
  // Left running on purpose: the next line types into the field while the first words are still on
  // their way. Once refused, "Zone 5" goes in front of "is dry" on a line of its own.
  const sending = say('Zone 5');
  write('forms.chat.message', 'is dry');
  await sending;
  expect(read('forms.chat')).toMatchObject({ message: 'Zone 5\nis dry', 'send-failure': 'refused' });
  over();
  await sendMessage();
  expect(agent.heard).toEqual(['Zone 5\nis dry']);
  expect([read('forms.chat.message'), read('forms.chat.send-failure')]).toEqual([undefined, undefined]);
});

it('takes the words back out of the field when the service had them all along', async () => {
  const agent = await begin();
  simulator.faults.add({ path: '/chat/participant/message', fault: 'answersLate', ms: 500, times: 1 });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const sending = say('Zone 5 is dry');
  expect(Object.values(read('forms.chat.sending', {}))).toEqual(['Zone 5 is dry']);
  // Time may pass only after the agent has the message; otherwise it would be truly unsent, and no
  // echo would come to take the words back out of the field.
  while (agent.heard.length === 0) await new Promise(resolve => setImmediate(resolve));
  // Moves the faked clock alone, so the app gives up waiting while the late answer is still to
  // come.
  vi.advanceTimersByTime(20_000);
  vi.useRealTimers();
  await sending;
  expect(read('forms.chat')).toMatchObject({
    message: 'Zone 5 is dry',
    'send-failure': 'not-sent',
    sending: {},
  });
  await until(said, ['Zone 5 is dry']);
  expect([read('forms.chat.message'), read('forms.chat.send-failure')]).toEqual([undefined, undefined]);
});

it('is over for people who leave it also when the service says nothing, and the agent hears it later', async () => {
  const agent = await begin();
  const gone = simulator.faults.add({ path: '/chat/*', fault: 'dropsConnection' });
  // Faked before leaveChat, so that the timer it sets runs on this clock; five seconds are enough
  // for it to stop waiting.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  leaveChat();
  expect(connection()).toBe('disconnecting');
  vi.advanceTimersByTime(5_000);
  vi.useRealTimers();
  expect(shown()).toBe('ended');
  gone();
  await until(() => agent.isOver, true);
});

it.each(['/chat/customer_chat', '/chat/participant/connection'])(
  'can be begun anew after %s was too slow, and leaves no agent waiting',
  async path => {
    simulator.faults.add({ path, fault: 'answersLate', ms: 300, times: 1 });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const start = startChat();
    // The request must have reached the simulator before the clock jumps, so that the attempt
    // given up is one the service knows of.
    await arrival(path);
    vi.advanceTimersByTime(30_000);
    vi.useRealTimers();
    await start;
    expect(shown()).toBe('error-starting');
    await startChat();
    await say('Hello');
    expect(simulator.support.contact.heard).toEqual(['Hello']);
    // The contact of the slow attempt is closed, and the one begun after it stays open.
    await until(() => simulator.support.contacts.map(({ isOver }) => isOver), [true, false]);
  },
);

it('goes on though the service is slow to tell what was said', async () => {
  const path = '/chat/participant/transcript';
  simulator.faults.add({ path, fault: 'answersLate', ms: 300, times: 1 });
  // The clock also advances with real time here, so timers on the way to the transcript request
  // still fire. The jump then uses up the wait for the transcript, which must not keep the chat
  // from connecting.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  const start = startChat();
  await arrival(path);
  vi.advanceTimersByTime(30_000);
  vi.useRealTimers();
  await start;
  await say('Hello');
  expect([shown(), simulator.support.contact.heard]).toEqual(['connected', ['Hello']]);
});

it('is left by who logs out while they are let in', async () => {
  const path = '/chat/participant/connection';
  simulator.faults.add({ path, fault: 'answersLate', ms: 300, times: 1 });
  const start = startChat();
  await arrival(path);
  // Logs out while the answer that lets the person in is outstanding; the contact exists already
  // and has to be ended all the same.
  logOut();
  await start;
  await until(() => simulator.support.contact.isOver, true);
});

it('ends with the log-in, also while it begins, and leaves nothing to the next person', async () => {
  const agent = await begin();
  logOut();
  // Spoken after the log-out, these words must not bring back any chat state for the person who
  // logs in next.
  agent.say('Hello?');
  await until(() => agent.isOver, true);
  await startApp(simulator, 'kim@tavlo.test');
  expect([read('forms'), read('records.support_chats')]).toEqual([undefined, undefined]);

  const start = startChat();
  // Comes in the same turn as startChat, before anything awaited there can settle; what arrives
  // afterwards must not write to the forms again.
  logOut();
  await start;
  expect(read('forms')).toBeUndefined();
});
