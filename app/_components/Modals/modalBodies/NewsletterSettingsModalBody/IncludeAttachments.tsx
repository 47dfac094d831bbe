/*
 * Switches on or off whether a newsletter carries the attachments of its posts. The box reads and
 * writes one setting in the shared context, and the icon beside it opens an information dialog
 * about videos and the size limit.
 */
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

/** A check box, and a button that explains the limits. Inside the label, it would take the clicks. */
export function IncludeAttachments() {
  const { translate } = useTranslation();
  const { newsletter, edit } = useNewsletterSettingsContext();
  const { settings } = newsletter;
  const { openModal } = useModal();
  const paragraphs = [
    translate('newsletter_without_videos'),
    translate('newsletter_attachments_limit'),
  ];
  // An unset includeAttachments counts as unchecked. The handler spreads the current settings
  // because edit receives the settings object as a whole: without the spread, the frequency, day
  // and time would be lost.
  return (
    <Row>
      <Checkbox
        inlineLabel
        label={translate('newsletter_include_attachments')}
        checked={settings.includeAttachments === true}
        onChange={({ target }) =>
          edit({ settings: { ...settings, includeAttachments: target.checked } })
        }
      />
      <Icon
        icon={faInfoCircle}
        title={translate('newsletter_include_attachments_info')}
        onClick={() => openModal(ModalType.information, {}, { paragraphs })}
      />
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  margin-bottom: 0.5rem;
`;
