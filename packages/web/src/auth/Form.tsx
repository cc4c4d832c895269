import type { PropsWithChildren } from 'react';

interface FormProps {
  /** For a form that is there before the page's scripts are: `earlyPress.js` submits it once they are. */
  onSubmit?: () => void;
}

/** Shows password managers which fields belong together. The fields submit it themselves, so the browser must not. */
export const Form = ({ onSubmit, children }: PropsWithChildren<FormProps>) => (
  <form
    className="form"
    noValidate
    onSubmit={(event) => {
      event.preventDefault();
      onSubmit?.();
    }}
  >
    {children}
  </form>
);
