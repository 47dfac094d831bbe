import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil } from 'rxjs';

/**
 * Cancels in-flight operations when the session ends. Their responses belong to the previous
 * member and must not reach the next member's cache or screen.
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
