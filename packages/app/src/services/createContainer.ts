import type { Container, Services } from './types';

type Makers = { [Token in keyof Services]: () => Services[Token] };

/** Creates each service when it is first needed, and only once. */
export function createContainer(makers: Makers): Container {
  const made: Partial<Services> = {};
  return {
    resolve: (token) => (made[token] ??= makers[token]()),
  };
}
