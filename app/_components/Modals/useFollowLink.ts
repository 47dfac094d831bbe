import { history } from 'app/_helpers/history';
import { PlaceContext, screenPlace } from 'app/_helpers/unsavedWork/places';
import { closePlace } from 'app/_helpers/unsavedWork/unsavedWork';
import { use } from 'react';
import { flushSync } from 'react-dom';
import { useModal } from './ModalContext';

/**
 * Follows a link that may stand in a dialog. That closes first, once the member has agreed to lose
 * what is unsaved in it, and then the screen below is asked about.
 */
export function useFollowLink() {
  const place = use(PlaceContext);
  const { closeModal } = useModal();
  return (href: string) => {
    if (place === screenPlace) return void history.push(href);
    void closePlace(place, () => {
      flushSync(closeModal);
      void history.push(href);
    });
  };
}
