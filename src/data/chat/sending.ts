import { clear, read, write, writeEntries } from '@/db/core';
import { currentChat } from './core';
import { error } from '@/util/log';
import { isRefusal } from './client';
import { randomUuid } from '@/platform/random';
import { within } from '@/util/waiting';

/** After that people get their words back. */
const patienceMs = 20_000;

/** What failed may have arrived all the same: said again in the same words, it is the same message. */
let unsent: { readonly text: string; readonly name: string } | undefined;

const typed = () => read('forms.chat.message', '');

/** Puts the text back in front of what was typed since. */
function giveBack(text: string, failure: unknown): void {
  const message = typed() === '' ? text : `${text}\n${typed()}`;
  writeEntries([
    { path: 'forms.chat.message', value: message },
    { path: 'forms.chat.send-failure', value: isRefusal(failure) ? 'refused' : 'not-sent' },
  ]);
}

/** It has arrived after all, late. */
function takeBack(text: string): void {
  unsent = undefined;
  if (typed() === text) clear('forms.chat.message', 'forms.chat.send-failure');
}

/** Sends what people have typed. */
export async function sendMessage(): Promise<void> {
  const chat = currentChat();
  const text = typed().trim();
  if (chat === undefined || text === '') return;
  const name = unsent?.text === text ? unsent.name : randomUuid();
  clear('forms.chat.message', 'forms.chat.send-failure');
  write(['forms', 'chat', 'sending', name], text);
  const sent = chat.sendMessage(text, name);
  const sender = read('common.session.user_id');
  const isThere = () => read('common.session.user_id') === sender;
  try {
    await within(sent, { timeoutMs: patienceMs });
    if (unsent?.name === name) unsent = undefined;
  } catch (failure) {
    error('Could not send the message:', failure);
    if (!isThere()) return;
    unsent = { text, name };
    giveBack(text, failure);
    sent.then(
      () => isThere() && takeBack(text),
      () => {},
    );
  } finally {
    if (isThere()) clear(['forms', 'chat', 'sending', name]);
  }
}
