import { faExclamationCircle, faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { ToastBox, ToastVariant } from './ToastBox';
import { ToastCross } from './ToastCross';

interface DefaultToastProps {
  /** The toast's key. */
  id: string;
  text: ReactNode;
  variant?: ToastVariant;
}

/** A message with a close button, used unless the caller passes its own `content`. */
export function DefaultToast({ id, text, variant = ToastVariant.default }: DefaultToastProps) {
  const isError = variant === ToastVariant.error;
  return (
    <ToastBox variant={variant} role={isError ? 'alert' : 'status'}>
      <Icon icon={isError ? faExclamationCircle : faInfoCircle} />
      <Text>{text}</Text>
      <ToastCross id={id} />
    </ToastBox>
  );
}

const Text = styled(T6)`
  flex: 1;
  min-width: 0;
  padding: 0.5rem 0;
  overflow-wrap: anywhere;
`;
