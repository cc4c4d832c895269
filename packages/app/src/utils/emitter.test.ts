/*
 * Checks that removing a handler, even during an event, leaves the others working.
 */
import { Emitter } from './emitter';

test('handlers hear their event until they are removed', () => {
  const heard: string[] = [];
  const first = (id: string) => heard.push(`first ${id}`);
  // The handler removes itself while the event is being sent; `first`, registered after it, must
  // still hear "club".
  const remove = Emitter.on<string>('menu', (id) => {
    heard.push(`second ${id}`);
    remove();
  });
  Emitter.on('menu', first);

  Emitter.emit('menu', 'club');
  Emitter.emit('menu', 'lists');
  Emitter.off('menu');
  Emitter.emit('menu', 'nobody');
  expect(heard).toEqual(['second club', 'first club', 'first lists']);
});
