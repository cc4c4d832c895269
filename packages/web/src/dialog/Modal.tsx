import { createContext, useContext, useEffect, type PropsWithChildren } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { SheetDialog } from '~/components/kit/BottomSheet/SheetDialog';
import { useDismiss } from '~/components/kit/BottomSheet/useDismiss';
import { textOf } from '~/components/kit/Text/Text';
import { Overlay } from '~/platform/overlay';

type ModalProps = PropsWithChildren<{
  title?: string;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  onBack?: () => void;
  /** Whether the customer can close the dialog. If not, only its content closes it. */
  canClose?: boolean;
  /** Renders the dialog inside the page, so that the server can draw it. Others open in a layer above the page. */
  isInPage?: boolean;
  /** In pixels. */
  maxWidth?: number;
}>;

const ModalContext = createContext({} as ModalProps);

/** The props of the dialog around the component. */
const useModal = () => useContext(ModalContext);

/** The storefront's dialog, over the whole page. */
export function Modal({ canClose = true, maxWidth = 500, isInPage = false, ...props }: ModalProps) {
  if (!props.open) return null;
  const dialog = (
    <ModalContext value={{ canClose, maxWidth, ...props }}>
      <Dialog />
    </ModalContext>
  );
  return isInPage ? dialog : <Overlay>{dialog}</Overlay>;
}

function Dialog() {
  const { title, onOpenChange, onBack, canClose, maxWidth, children } = useModal();
  const dismiss = useDismiss(Boolean(canClose), () => onOpenChange(false));

  useEffect(() => {
    const { overflow } = document.documentElement.style;
    document.documentElement.style.overflow = 'hidden'; // keeps the page behind from scrolling
    return () => {
      document.documentElement.style.overflow = overflow;
    };
  }, []);

  return (
    <div className="modal">
      <div className="backdrop" aria-hidden tabIndex={-1} data-needs-look onClick={dismiss} />
      <SheetDialog label={title} onDismiss={dismiss} style={inPlace}>
        <section className="dialog" style={{ maxWidth }}>
          {title || canClose ? (
            <header>
              {onBack ? (
                <button
                  type="button"
                  data-testid="modalWebBackButton"
                  aria-label={textOf('component.web.modal.back_button.accessibility_label')}
                  onClick={onBack}
                >
                  <AwesomeIcon icon="chevron-left" size="lg" color="gray.600" />
                </button>
              ) : (
                <span />
              )}
              <h1>{title}</h1>
              {canClose ? (
                <button type="button" aria-label={textOf('component.button.close')} onClick={dismiss}>
                  <AwesomeIcon icon="xmark" size="lg" color="gray.600" />
                </button>
              ) : (
                <span />
              )}
            </header>
          ) : null}
          <div>{children}</div>
        </section>
      </SheetDialog>
    </div>
  );
}

/** Every React Native view is positioned relatively. This one must not be: the style sheet places the dialog itself. */
const inPlace = { position: 'static' } as const;
