/*
 * Plays lost answers, refusals and look-ups against changeOnce, and checks both what each press
 * tells the customer and which requests it makes. A table row scripts the answers in the order in
 * which they are consumed, whether by send or by find.
 */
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
    // A list that has run out also gives undefined, which reads as a change that wasn't made.
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const press = () =>
    changeOnce({ name, send: take('sent'), find: take('looked') }).catch((error: Error) => error.message);
  return { steps, press };
}

test.each<[what: string, answers: unknown[], told: unknown[], steps: Step[]]>([
  ['is answered', ['yes'], ['yes'], ['sent']],
  ['is refused', [refused, 'yes'], ['Voucher esgotado'], ['sent']],
  ['got no answer, but was made', [lost, 'yes'], ['yes'], ['sent', 'looked']],
  [
    'got no answer and can’t be looked up: the next press finds it',
    [lost, lost, 'yes'],
    [lost.message, 'yes'],
    ['sent', 'looked', 'looked'],
  ],
  [
    'never arrived: the next press sends it again, but only once that is known',
    [lost, undefined, lost, undefined, 'yes'],
    [lost.message, lost.message, 'yes'],
    ['sent', 'looked', 'looked', 'looked', 'sent'],
  ],
  [
    'arrived late, so that its repetition is refused',
    [lost, undefined, undefined, refused, 'yes'],
    [lost.message, 'yes'],
    ['sent', 'looked', 'looked', 'sent', 'looked'],
  ],
])('a change that %s', async (what, answers, told, steps) => {
  // The row's title is the change's name, so a look-up left over from one row can't be used by
  // another.
  const change = play(what, answers);
  // Each entry of told is one press, awaited before the next.
  for (const answer of told) expect(await change.press()).toBe(answer);
  expect(change.steps).toEqual(steps);
});
