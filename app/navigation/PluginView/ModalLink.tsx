import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useEffect } from 'react';
import { screens } from '../routing/screens';
import type { LinkViewProps } from './LinkViewProps';

/** Shows the link's page over the whole client, with the home screen behind it. */
export function ModalLink({ url }: LinkViewProps) {
  const { openModal } = useModal();
  useEffect(
    () => openModal(ModalType.iframe, { fullScreen: true }, { src: url }),
    [openModal, url],
  );
  return <screens.HomeView />;
}
