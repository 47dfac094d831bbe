import { createPlace, type Place, PlaceProvider } from 'app/_helpers/unsavedWork/places';
import { closePlace } from 'app/_helpers/unsavedWork/unsavedWork';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { memo, Suspense, useCallback, useState } from 'react';
import { lazyBody } from './lazyBody';
import { Modal } from './Modal';
import { type ModalStackEntry, survivesNavigation } from './modalStack';

/** Lazy, because the built `modalMap` lists every file that any dialog needs. */
export const BodyOfType = lazyBody(() => import('./BodyOfType'));

interface ActiveModalProps {
  entry: ModalStackEntry;
  depth: number;
  /** What removes even a permanent dialog when it closes, such as the screen. */
  parent: Place | undefined;
  onClose: (id: number) => void;
}

/** One open dialog: the body for its type, inside the frame that its caller configured. */
export const ActiveModal = memo(function ActiveModal({
  entry,
  depth,
  parent,
  onClose,
}: ActiveModalProps) {
  const [open, setOpen] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const close = useCallback(() => {
    setOpen(false);
    onClose(entry.id);
  }, [onClose, entry.id]);

  const [place] = useState(() =>
    createPlace(
      (pathname, isNewEntry) =>
        pathname !== entry.path &&
        (!survivesNavigation(entry) || Boolean(parent?.closesAt(pathname, isNewEntry))),
    ),
  );
  const requestClose = () => void closePlace(place, close);

  const { modalType, modalProps, modalBodyProps } = entry;
  // If the body crashes, fall back to the default frame so that there is a close button.
  const frame = hasFailed ? { title: modalProps.title } : modalProps;
  return (
    <Modal {...frame} open={open} handleClose={requestClose} depth={depth}>
      <ErrorBoundary onError={() => setHasFailed(true)}>
        <Suspense fallback={modalProps.hideLazyLoader ? modalProps.standIn : <Loading />}>
          {modalType && (
            <PlaceProvider place={place}>
              <BodyOfType
                modalType={modalType}
                bodyProps={{ ...modalBodyProps, closeModal: close }}
              />
            </PlaceProvider>
          )}
        </Suspense>
      </ErrorBoundary>
    </Modal>
  );
});

const Loading = () => (
  <Placeholder>
    <Spinner size={120} />
  </Placeholder>
);

const Placeholder = styled.div`
  position: relative;
  width: 10rem;
  height: 8rem;
  margin: 0 auto;
`;
