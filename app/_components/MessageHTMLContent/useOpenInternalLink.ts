import { useModal } from 'app/_components/Modals/ModalContext';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import type { ParsedContentBindings } from 'lib/storedHTML/ParsedContentContext';
import { matchPath } from 'react-router-dom';
import { ModalType } from '../Modals/ModalType';

/** Follows an in-app link. A link's text may hide that it signs the reader out, so that one asks. */
export function useOpenInternalLink(): ParsedContentBindings['onInternalLinkClick'] {
  const { openModal } = useModal();
  const { translate } = useTranslation();
  return ({ pathName, queryString }) => {
    const open = () => void history.push(pathName + queryString);
    if (!matchPath(routes.logout, pathName)) return open();
    openModal(
      ModalType.confirmAction,
      { title: translate('sign_out') },
      { confirmAction: open, hideLoading: true },
    );
  };
}
