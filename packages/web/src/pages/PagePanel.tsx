import type { PropsWithChildren, ReactNode } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { textOf } from '~/components/kit/Text/Text';

type PagePanelProps = PropsWithChildren<{
  title?: ReactNode;
  /** Gives a form its white background and margins. Screens of the app bring their own. */
  isForm?: boolean;
  onBack?: () => void;
  /** At the end of the title's line. */
  end?: ReactNode;
}>;

/** Frames the pages of a customer's account and checkout: one column, with the title above it. */
export const PagePanel = ({ title, isForm, onBack, end, children }: PagePanelProps) => (
  <div className="panel">
    {title ? (
      <header>
        {onBack ? (
          <button
            type="button"
            aria-label={textOf('component.web.modal.back_button.accessibility_label')}
            onClick={onBack}
          >
            <AwesomeIcon icon="chevron-left" size="lg" color="gray.600" />
          </button>
        ) : null}
        <h1>{title}</h1>
        {end ? <div className="aside">{end}</div> : null}
      </header>
    ) : null}
    {isForm ? <div className="white form-page">{children}</div> : children}
  </div>
);
