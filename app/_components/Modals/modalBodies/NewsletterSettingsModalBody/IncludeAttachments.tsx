import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

const paragraphs = [
  'Video attachments will be ignored. Attachments will still have link to the post where you can see the content of the video.',
  'If combined size of the attachments is greater than 10MB, email attachments will be ignored.',
];

/** A check box, and a button that explains the limits. Inside the label, it would take the clicks. */
export function IncludeAttachments() {
  const { newsletter, edit } = useNewsletterSettingsContext();
  const { settings } = newsletter;
  const { openModal } = useModal();
  const title = useTranslate({ id: 'newsletter_include_attachments_info' });
  return (
    <Row>
      <Checkbox
        inlineLabel
        label="Include posts attachments as email attachments"
        checked={settings.includeAttachments === true}
        onChange={({ target }) =>
          edit({ settings: { ...settings, includeAttachments: target.checked } })
        }
      />
      <Icon
        icon={faInfoCircle}
        title={title}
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
