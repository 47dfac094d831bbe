import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil } from 'rxjs';

/**
 * Ends whatever is under way together with the session it was asked in: its answers belong to a
 * member who is gone, and must reach neither the cache nor the screen of the next one.
 */
export class SessionLink extends ApolloLink {
  private readonly ended = new Subject<void>();

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return forward(operation).pipe(takeUntil(this.ended));
  }

  end() {
    this.ended.next();
  }
}
