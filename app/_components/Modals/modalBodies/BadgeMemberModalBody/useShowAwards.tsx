import { useTranslation } from 'app/_translate/TranslationContext';
import { useModal } from '../../ModalContext';
import { ModalType } from '../../ModalType';
import { ResponseParagraph } from './ResponseParagraph';

type Receivers = Parameters<typeof ResponseParagraph>[0]['list'];

/** Tells whom a badge was awarded to, and for whom that failed. */
export function useShowAwards() {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  return ({ success, fail }: { success: Receivers; fail: Receivers }, onConfirm?: () => void) => {
    const paragraphs = [
      <ResponseParagraph key="success" list={success} label={translate('badge_awarded')} />,
      <ResponseParagraph key="fail" list={fail} label={translate('badge_not_awarded')} />,
    ];
    openModal(ModalType.information, {}, { paragraphs, onConfirm });
  };
}
