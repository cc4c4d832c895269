import { CombinedGraphQLErrors } from '@apollo/client';
import { changeOnce } from './changeOnce';

const lost = new TypeError('Network request failed');
const refused = new CombinedGraphQLErrors({ errors: [{ message: 'Voucher esgotado' }] });

type Step = 'sent' | 'looked';

/**
 * A gateway that answers each step in turn, or fails with an error. `undefined` means that it doesn't have the change.
 */
function play(name: string, answers: unknown[]) {
  const steps: Step[] = [];
  const take = (step: Step) => async () => {
    steps.push(step);
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const press = () =>
    changeOnce({ name, send: take('sent'), find: take('looked') }).catch((error: Error) => error.message);
  return { steps, press };
}

test.each<[what: string, answers: unknown[], told: unknown[], steps: Step[]]>([
  ['is done', ['yes'], ['yes'], ['sent']],
  ['is refused, whatever the gateway holds', [refused, 'yes'], ['Voucher esgotado'], ['sent']],
  ['got no answer, and is there', [lost, 'yes'], ['yes'], ['sent', 'looked']],
  [
    'got no answer, nor did the look: the next press finds it',
    [lost, lost, 'yes'],
    [lost.message, 'yes'],
    ['sent', 'looked', 'looked'],
  ],
  [
    'never arrived: the next press sends it again, once that is sure',
    [lost, undefined, lost, undefined, 'yes'],
    [lost.message, lost.message, 'yes'],
    ['sent', 'looked', 'looked', 'looked', 'sent'],
  ],
  [
    'arrived late, and is why the next one is refused',
    [lost, undefined, undefined, refused, 'yes'],
    [lost.message, 'yes'],
    ['sent', 'looked', 'looked', 'sent', 'looked'],
  ],
])('a change that %s', async (what, answers, told, steps) => {
  const change = play(what, answers);
  for (const answer of told) expect(await change.press()).toBe(answer);
  expect(change.steps).toEqual(steps);
});
