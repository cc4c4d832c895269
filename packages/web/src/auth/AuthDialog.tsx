import { useEffect, useEffectEvent } from 'react';
import { Modal } from '../dialog/Modal';
import { AuthForms } from './AuthForms';
import { useConfirmLeaving } from './useConfirmLeaving';
import { useWebAuth, WebAuthProvider } from './WebAuthProvider';

interface AuthDialogProps {
  open: boolean;
  onDismiss: () => void;
  /** As that of `WebAuthProvider`. */
  onEnd: (path?: string) => void;
}

/** Login and sign-up in a dialog. While it is closed it keeps what was typed for an account. */
export const AuthDialog = ({ open, onDismiss, onEnd }: AuthDialogProps) => (
  <WebAuthProvider onEnd={onEnd}>
    <AuthModal open={open} onDismiss={onDismiss} />
  </WebAuthProvider>
);

function AuthModal({ open, onDismiss }: Omit<AuthDialogProps, 'onEnd'>) {
  const { title, onBack, activeAuthForm, startAnew } = useWebAuth();
  useConfirmLeaving(open && activeAuthForm === 'register');
  const close = useEffectEvent(startAnew);
  useEffect(() => {
    if (!open) close();
  }, [open]);
  return (
    <Modal open={open} title={title} onBack={onBack} onOpenChange={onDismiss}>
      <AuthForms />
    </Modal>
  );
}
