/*
 * Maps the chat calls onto the support desk. The call's `key` is the participant token when
 * connecting, and the connection token for messages, transcript and leaving.
 */
import type { OpenCall } from '../cloud/resources/users';
import type { Routes } from '../http/routes';

const contactOf = ({ world, key }: OpenCall) => world.support.contactOf(key);

/** The chat API of the cloud, and the service that carries the chats. */
export const supportRoutes: Routes<OpenCall> = {
  'POST /chat/customer_chat': ({ world, body }) => world.support.open(body.user),
  'POST /chat/participant/connection': ({ world, key }) => world.support.enter(key, world.url),
  'POST /chat/participant/message': call => call.world.support.take(contactOf(call), call.body),
  'POST /chat/participant/transcript': call => {
    const { id, items } = contactOf(call);
    // The latest items, oldest first: of 20 items and without `MaxResults`, the sixth to the
    // twentieth go out.
    const count = Number(call.body.MaxResults ?? 15);
    return { InitialContactId: id, Transcript: items.slice(-count) };
  },
  'POST /chat/participant/disconnect': call => {
    contactOf(call).end('CUSTOMER');
    return {};
  },
};
