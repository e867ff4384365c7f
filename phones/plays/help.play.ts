/*
 * Leads a person through a chat with the support in both directions, then to the printed manual,
 * whose opening is proved by the request that reaches the simulator.
 */
import { people } from '@simulator/seed/people';
import { test } from '../fixtures';

test('people chat with the support and open the printed manual', async ({ phone, simulator }) => {
  simulator.support.isManned = false;
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  await phone.press('Chat with support', 'Chat now');
  await phone.until('End the chat');
  await phone.type('chat-message', 'Zone 5 is dry.');
  await phone.press('Send');
  // The sentence must arrive on the support's side before the answer is given, so the chat is
  // tried in its natural order.
  await phone.until(() => simulator.support.contact.heard.includes('Zone 5 is dry.'));
  simulator.support.contact.say('Is its wire loose?');
  await phone.until('Is its wire loose?');
  await phone.press('Close', 'Account');
  await phone.press('Help', 'Yes', 'Connection', 'The printed manual');
  await phone.until(() => simulator.requests.some(({ path }) => path === '/help/manual.pdf'));
});
