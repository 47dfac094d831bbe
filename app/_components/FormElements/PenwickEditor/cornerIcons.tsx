import {
  faCompress,
  faDownLeftAndUpRightToCenter,
  faExpand,
  faUpRightAndDownLeftFromCenter,
} from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { styled } from 'lib/styling';
import { useEffect, useRef } from 'react';
import type { PenwickEditorProps } from './PenwickEditorProps';
import { ToolButton } from './toolbar/ToolButton';

const SCROLL_DELAY_MS = 1000;

export function ExpandIcon({ isExpanded, onClick }: { isExpanded: boolean; onClick: () => void }) {
  const timer = useRef<number>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const toggle = () => {
    onClick();
    clearTimeout(timer.current);
    // Keeps an editor at the bottom of the page in view once it has grown.
    timer.current = window.setTimeout(
      () => window.scrollTo(0, document.body.scrollHeight),
      SCROLL_DELAY_MS,
    );
  };
  return (
    <CornerButton
      style={{ top: '0.375rem' }}
      label={isExpanded ? 'editor_collapse' : 'editor_expand'}
      icon={isExpanded ? faDownLeftAndUpRightToCenter : faUpRightAndDownLeftFromCenter}
      onClick={toggle}
    />
  );
}

interface FullScreenIconProps {
  fullScreen?: boolean;
  getEditorProps: () => PenwickEditorProps;
}

export function FullScreenIcon({ fullScreen, getEditorProps }: FullScreenIconProps) {
  const { openModal, closeModal } = useModal();
  if (useMobileDesktopMedia().isMobile) return null;
  const open = () =>
    openModal(
      ModalType.fullScreenEditor,
      { fullScreen: true, noAnimation: true },
      getEditorProps(),
    );
  return (
    <CornerButton
      style={{ bottom: '0.375rem' }}
      label={fullScreen ? 'editor_exit_full_screen' : 'editor_full_screen'}
      icon={fullScreen ? faCompress : faExpand}
      onClick={fullScreen ? closeModal : open}
    />
  );
}

const CornerButton = styled(ToolButton)`
  position: absolute;
  right: 0.5rem;
  width: 1.75rem;
  height: 1.75rem;
  font-size: 0.8125rem;
`;
