import type { Context } from '../context';
import type {
  Resolvers as GeneratedResolvers,
  SubscriptionResolvers,
  SubscriptionSubscriberObject,
} from '../generated/resolvers';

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

export type Payload<T extends Topic> = Signatures[T]['payload'];

export interface LiveField<Event, Args> {
  concerns: (payload: Event, args: Args, context: Context) => boolean;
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
