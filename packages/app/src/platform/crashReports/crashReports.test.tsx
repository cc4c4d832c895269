/*
 * Starts the crash reports with a faked library and takes the integrations that `init` was given.
 * It runs them while a form with a password field is on the screen, and again after the field has
 * become a plain one. Each fake adds its name to the hint, which shows whether the app's wrapper
 * let it run.
 */
import { render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Input } from '~/components/kit/Input/Input';
import { crashReports } from './index';

interface Part {
  name: string;
  processEvent: (event: object, hint: { attachments?: string[] }) => object;
}
const mockAttach = (name: string) => (): Part => ({
  name,
  processEvent(event, hint) {
    hint.attachments = [...(hint.attachments ?? []), name];
    return event;
  },
});
/**
 * Jest moves `jest.mock` to the top and lets its factory use outer variables only if their names
 * begin with "mock".
 */
const mockInit = jest.fn();
jest.mock('@sentry/react-native', () => ({
  init: mockInit,
  setTags: jest.fn(),
  addEventProcessor: jest.fn(),
  screenshotIntegration: mockAttach('screenshot'),
  viewHierarchyIntegration: mockAttach('views'),
}));

function Form({ password }: { password: boolean }) {
  const { control } = useForm({ defaultValues: { field: '' } });
  return (
    <Input
      control={control}
      name="field"
      label="Field"
      autoComplete={password ? 'current-password' : 'name'}
    />
  );
}

test('a report shows the screen, unless a password is on it', async () => {
  await crashReports.start({ dsn: 'https://key@localhost/1', release: 'v1', tags: {} });
  const { integrations, attachScreenshot, attachViewHierarchy } = mockInit.mock.lastCall[0];
  expect([attachScreenshot, attachViewHierarchy]).toEqual([undefined, undefined]);
  const attached = () => {
    const hint: { attachments?: string[] } = {};
    // The empty list stands for the library's defaults, so only the two integrations that the app
    // adds will run.
    integrations([]).forEach((part: Part) => part.processEvent({}, hint));
    return hint.attachments;
  };

  await render(<Form password />);
  // Undefined, not an empty list: the first fake to run would have created the list.
  expect(attached()).toBeUndefined();
  await screen.rerender(<Form password={false} />);
  expect(attached()).toEqual(['screenshot', 'views']);
});
