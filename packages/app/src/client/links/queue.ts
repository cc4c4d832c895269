import { ApolloLink } from '@apollo/client';
import { BehaviorSubject, first, firstValueFrom, mergeMap } from 'rxjs';

/** While closed it holds every operation; opened, it lets them go on in the order they came. */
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

  /** For callers that would rather say later what they send. */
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
