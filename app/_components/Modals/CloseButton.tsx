import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';

interface CloseButtonProps {
  onClick: () => void;
  className?: string;
}

/** The close button in a dialog's corner. */
export function CloseButton(props: CloseButtonProps) {
  const label = useTranslate({ id: 'close' });
  return (
    <Cross type="button" aria-label={label} {...KEEP_CLEAR} {...props}>
      <Icon icon={faTimes} size={2} />
    </Cross>
  );
}

const Cross = styled.button`
  position: absolute;
  top: 0.5rem;
  right: 0.5rem;
  z-index: 1;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
`;

/** A variant that is visible on any background. */
export const RoundCloseButton = styled(CloseButton)`
  border: 2px solid ${({ theme }) => theme.color.white};
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  &:hover {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
`;
