import { useEffect, useEffectEvent } from 'react';
import { Modal } from '../dialog/Modal';
import { AuthForms } from './AuthForms';
import { useConfirmLeaving } from './useConfirmLeaving';
import { useWebAuth, WebAuthProvider } from './WebAuthProvider';

interface AuthDialogProps {
  open: boolean;
  onDismiss: () => void;
  /** Called after the login, as `WebAuthProvider` describes it. */
  onEnd: (path?: string) => void;
}

/** Login and sign-up in a dialog. A half-filled sign-up is still there when the dialog opens again. */
export const AuthDialog = ({ open, onDismiss, onEnd }: AuthDialogProps) => (
  <WebAuthProvider onEnd={onEnd}>
    <AuthModal open={open} onDismiss={onDismiss} />
  </WebAuthProvider>
);

function AuthModal({ open, onDismiss }: Omit<AuthDialogProps, 'onEnd'>) {
  const { title, onBack, activeAuthForm, backToStart } = useWebAuth();
  useConfirmLeaving(open && activeAuthForm === 'register');
  const reset = useEffectEvent(backToStart);
  useEffect(() => {
    if (!open) reset();
  }, [open]);
  return (
    <Modal open={open} title={title} onBack={onBack} onOpenChange={onDismiss}>
      <AuthForms />
    </Modal>
  );
}
