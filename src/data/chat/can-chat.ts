import { isSignedIn, read } from '@/db/core';

/** Whether there is a support that this person can ask. */
export const canChat = (): boolean => isSignedIn() && read('config.chat-api-url', '') !== '';
