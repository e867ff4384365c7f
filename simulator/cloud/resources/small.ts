/*
 * Stores push subscriptions and feedback under the person who sends them, and shows records to
 * that person only. Feedback can be sent but not read back.
 */
import { type ApiRoutes, type MemberCall, resource } from '../resource';
import type { MobilePushSubscription, OpenRecord } from '@/schema/records';

const isOwn = ({ user }: MemberCall, record: OpenRecord | MobilePushSubscription) =>
  record.user_id === user.id;

/** Records that the cloud only keeps for their owner. */
export const smallRoutes: ApiRoutes = {
  ...resource({
    table: 'mobile_push_subscriptions',
    type: 'mobile_push_subscription',
    sees: isOwn,
    // Placed last, user_id replaces whatever owner the body names.
    accepts: ({ user }, fields) => ({ ...fields, user_id: user.id }),
  }),
  ...resource({
    table: 'user_feedback',
    type: 'user_feedback',
    methods: ['POST'],
    sees: isOwn,
    accepts: ({ user }, fields) => ({ ...fields, user_id: user.id }),
  }),
};
