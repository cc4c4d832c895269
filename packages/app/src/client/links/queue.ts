import { ApolloLink } from '@apollo/client';
import { BehaviorSubject, first, firstValueFrom, mergeMap } from 'rxjs';

/** While it is closed, all operations wait. When it opens, they continue in their order. */
export class QueueLink extends ApolloLink {
  private readonly isOpen = new BehaviorSubject(true);

  open() {
    this.isOpen.next(true);
  }

  close() {
    this.isOpen.next(false);
  }

  get isClosed() {
    return !this.isOpen.value;
  }

  /** For callers that only decide then what to send. */
  async whenOpen() {
    await firstValueFrom(this.isOpen.pipe(first((isOpen) => isOpen)));
  }

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return this.isOpen.pipe(
      first((isOpen) => isOpen),
      mergeMap(() => forward(operation)),
    );
  }
}
