import type { PropsWithChildren } from 'react';

/** Tells password managers what belongs together. The fields themselves submit it. */
export const Form = ({ children }: PropsWithChildren) => (
  <form className="form" noValidate onSubmit={(event) => event.preventDefault()}>
    {children}
  </form>
);
