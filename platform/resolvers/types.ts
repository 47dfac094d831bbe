import type { Context } from '../context';
import type {
  Resolvers as GeneratedResolvers,
  SubscriptionResolvers,
  SubscriptionSubscriberObject,
} from '../generated/resolvers';
import type { Post } from '../store/posts';
import type { Room } from '../store/rooms';

/** An event topic is the name of the subscription field that it feeds. */
export type Topic = keyof SubscriptionResolvers;

/** Picks the payload and argument types out of the union that codegen emits for a subscription. */
type Signature<Resolver> = Resolver extends { resolve: unknown }
  ? never
  : Resolver extends SubscriptionSubscriberObject<
        infer Result,
        infer _Key,
        infer _Root,
        Context,
        infer Args
      >
    ? { payload: Result; args: Args }
    : never;

type Signatures = { [T in Topic]: Signature<SubscriptionResolvers[T]> };

/** Payloads of the `signal` fields. They only serve to select the subscribers. */
interface SignalPayloads {
  recurringEventsDoneProcessing: Post;
  userListUpdated: Room;
}

export type Payload<T extends Topic> = T extends keyof SignalPayloads
  ? SignalPayloads[T]
  : Signatures[T]['payload'];

export interface LiveField<Event, Args> {
  concerns: (payload: Event, args: Args, context: Context) => boolean;
  /** Replaces the payload in the response. */
  resolve?: () => unknown;
}

/** Resolvers of one domain: type name, then field name. */
export type Resolvers = Omit<GeneratedResolvers, 'Subscription' | 'JSON'> & {
  Subscription?: { [T in Topic]?: LiveField<Payload<T>, Signatures[T]['args']> };
};

/**
 * A subscription field for the events published under the field's name.
 * The predicate selects the events that a subscriber receives.
 */
export const live = <Event, Args>(
  concerns: LiveField<Event, Args>['concerns'],
): LiveField<Event, Args> => ({ concerns });

/** Like `live`, for a Boolean field that emits `true` for each event. */
export const signal = <Event, Args>(
  concerns: LiveField<Event, Args>['concerns'],
): LiveField<Event, Args> => ({ concerns, resolve: () => true });
