import type { PropsWithChildren } from 'react';

/** Shows password managers which fields belong together. The fields submit themselves, so the browser must not. */
export const Form = ({ children }: PropsWithChildren) => (
  <form className="form" noValidate onSubmit={(event) => event.preventDefault()}>
    {children}
  </form>
);
