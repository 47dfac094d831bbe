import { useCloseOnBack } from 'app/_helpers/closeOnBack';
import { useOpenerName } from 'app/_helpers/hooks/useOpenerName';
import { useTranslate } from 'app/_translate';
import { useDarkMode } from 'lib/styling';
import { type MouseEvent, type ReactNode, useId } from 'react';
import { createPortal } from 'react-dom';
import { Backdrop } from './Backdrop';
import { CloseButton } from './CloseButton';
import { DialogTitleId } from './DialogTitleId';
import { Box, CornerCloseButton, FullScreenBox, Layer, Title, TitleRow } from './ModalBox';
import { ModalContainerType, type ModalOptions } from './ModalOptions';
import { useDelayedUnmount } from './useDelayedUnmount';
import { useOverlay } from './useOverlay';

const DURATION = 250;

interface ModalProps extends ModalOptions {
  open: boolean;
  handleClose: () => void;
  /** How many dialogs of the same provider are open below this one. */
  depth: number;
  children?: ReactNode;
}

/** The frame around a dialog's body, portalled on top of everything opened before it. */
export function Modal({
  open,
  handleClose,
  depth,
  children,
  title,
  width,
  secondary,
  noPadding,
  fullScreen,
  permanent,
  hasOwnEntry,
  hideCloseButton,
  blurBackground,
  transition,
  noAnimation,
  containerType = ModalContainerType.classic,
}: ModalProps) {
  const requestClose = () => {
    if (!permanent) handleClose();
  };
  // The second half of a double click on the dialog's opener lands on the backdrop.
  const onBackdropClick = ({ detail: clicks }: MouseEvent) => {
    if (clicks < 2) requestClose();
  };
  const duration = noAnimation ? 0 : DURATION;
  const isMounted = useDelayedUnmount(open, duration);
  const { layer, box, onFocus } = useOverlay(open, requestClose);
  useCloseOnBack(open && !hasOwnEntry, permanent === 'form' ? handleClose : requestClose);
  const [isDark] = useDarkMode();
  const titleId = useId();
  const messageId = useId();
  const fallback = useTranslate({ id: 'dialog', defaultText: 'Dialog' });
  // For screen readers, a dialog without a title of any kind is called like what opened it.
  const openerName = useOpenerName(open);
  if (!isMounted) return null;

  const dialog = {
    ref: box,
    role: 'dialog',
    'aria-modal': true,
    'aria-labelledby': titleId,
    'aria-describedby': title ? messageId : undefined,
    'aria-label': openerName || fallback,
    tabIndex: -1,
    leaving: !open,
    duration,
    slides: transition === 'slide',
  };
  const isClassic = containerType === ModalContainerType.classic;
  const Cross = noPadding ? CornerCloseButton : CloseButton;
  return createPortal(
    <DialogTitleId value={title ? messageId : titleId}>
      <Layer ref={layer} onFocus={onFocus}>
        <Backdrop blur={blurBackground} leaving={!open} onClick={onBackdropClick} />
        {fullScreen ? (
          <FullScreenBox {...dialog}>{children}</FullScreenBox>
        ) : (
          <Box
            {...dialog}
            depth={depth}
            boxWidth={width}
            noPadding={noPadding}
            secondary={secondary}
            isDark={Boolean(isDark)}
          >
            {isClassic && !permanent && !hideCloseButton && <Cross onClick={requestClose} />}
            {isClassic && (
              <TitleRow noPadding={noPadding}>
                {title && <Title id={titleId}>{title}</Title>}
              </TitleRow>
            )}
            {children}
          </Box>
        )}
      </Layer>
    </DialogTitleId>,
    document.body,
  );
}
