/*
 * Shows a text in a box with a copy button and, for passwords, a second button that unmasks it.
 * Copying takes the `text` prop and not what is displayed, so it works the same while masked. A
 * successful copy raises a toast, and a ref with the time of the last toast keeps quick repeats
 * quiet.
 */
import { faCopy, faEye, faEyeSlash } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useCopyToClipboard } from 'app/_helpers/hooks/useCopyToClipboard';
import { useTranslate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { type ReactNode, useRef, useState } from 'react';
import { Label } from './Label';

interface PreFormattedWithCopyProps {
  text: string;
  label?: ReactNode;
  /** Masks the value until it is shown. Copying always gives the real value. */
  isPassword?: boolean;
  /**
   * Adds a margin of 1rem below the whole block.
   */
  padded?: boolean;
  /** The text of the toast after copying. */
  copiedMessage?: string;
  className?: string;
}

/** Copies within this many milliseconds share one toast. */
const COPIED_DURATION = 1000;

/** A value, such as a command or a password, with a button that copies it. */
export function PreFormattedWithCopy({
  text,
  label,
  isPassword,
  padded,
  copiedMessage,
  className,
}: PreFormattedWithCopyProps) {
  const [isPasswordVisible, setPasswordVisible] = useState(false);
  const toggleLabel = useTranslate({ id: isPasswordVisible ? 'hide_password' : 'show_password' });
  const copyLabel = useTranslate({ id: 'value_copy' });
  const copied = useTranslate({ id: 'value_copied' });
  const { copy } = useCopyToClipboard({ string: text });
  const { enqueueSnackbar } = useSnackbar();
  // A ref, since a new time needs no render. Starting at 0 lets the first successful copy through.
  const announcedAt = useRef(0);

  const onCopyClick = () => {
    // `copy()` stands first, so each click copies even when its toast is held back. After a toast
    // at 5000 ms, a copy at 5600 is silent (600 < 1000), and one at 6000 is announced again.
    // Silent copies do not move `announcedAt`, so steady clicking cannot hold the toast back for
    // good.
    if (!copy() || Date.now() - announcedAt.current < COPIED_DURATION) return;
    announcedAt.current = Date.now();
    enqueueSnackbar(copiedMessage ?? copied, {
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
    });
  };

  return (
    <div className={className} style={{ marginBottom: padded ? '1rem' : 0 }}>
      {label && <Label>{label}</Label>}
      <Box style={{ marginTop: label ? '0.25rem' : 0 }}>
        <Buttons>
          {isPassword && (
            <Square
              tertiary
              width="2.5rem"
              title={toggleLabel}
              onClick={() => setPasswordVisible(!isPasswordVisible)}
            >
              <Icon icon={isPasswordVisible ? faEye : faEyeSlash} />
            </Square>
          )}
          <Square tertiary width="2.5rem" title={copyLabel} onClick={onCopyClick}>
            <Icon icon={faCopy} />
          </Square>
        </Buttons>
        <Value tabIndex={0} data-masked={isPassword && !isPasswordVisible}>
          {text}
        </Value>
      </Box>
    </div>
  );
}

const Box = styled.div`
  position: relative;
  padding: 2rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

/**
 * Placed against `Box`, whose 2rem of padding at the top makes room for the buttons.
 */
const Buttons = styled.div`
  position: absolute;
  top: 0;
  right: 0;
  display: flex;
  gap: 0.5rem;
`;

const Square = styled(Button)`
  padding: 0;
`;

/**
 * The selector asks for `'true'` because React writes a false `data-` attribute as the text
 * `false`, so its mere presence would not mean masked.
 */
const Value = styled.pre`
  margin: 0;
  padding: 0.5rem;
  overflow-x: auto;
  text-align: center;
  cursor: text;
  user-select: text;

  &[data-masked='true'] {
    -webkit-text-security: disc;
  }
`;
