import { createContext, useContext, useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { SheetDialog } from '~/components/kit/BottomSheet/SheetDialog';
import { textOf } from '~/components/kit/Text/Text';
import { onDismissKey } from '~/platform/dismissKey';
import { Overlay } from '~/platform/overlay';

type ModalProps = PropsWithChildren<{
  title?: string;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  onBack?: () => void;
  /** Without it the dialog stays until its content closes it. */
  canClose?: boolean;
  /** Part of the page from the server on; others open above it, out of reach of its rules. */
  isInPage?: boolean;
  /** In pixels. */
  maxWidth?: number;
}>;

const ModalContext = createContext({} as ModalProps);

/** What the dialog around was given. */
export const useModal = () => useContext(ModalContext);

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
  const dismiss = () => canClose && onOpenChange(false);

  const onEscape = useEffectEvent(dismiss);
  useEffect(() => {
    const { overflow } = document.documentElement.style;
    document.documentElement.style.overflow = 'hidden'; // the page behind stands still
    const stop = onDismissKey(() => {
      onEscape();
      return true;
    });
    return () => {
      stop();
      document.documentElement.style.overflow = overflow;
    };
  }, []);

  return (
    <div className="modal">
      <div className="behind" onClick={dismiss} />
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

/** The frame of the focus has no place of its own: the dialog stands where its rules say. */
const inPlace = { position: 'static' } as const;
