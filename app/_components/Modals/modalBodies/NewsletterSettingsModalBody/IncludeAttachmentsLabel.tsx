/*
 * Renders a fixed English label text with an info icon, which opens a dialog with two paragraphs
 * on videos and the size limit. Only the icon's title is translated.
 */
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';

const paragraphs = [
  'Video attachments will be ignored. Attachments will still have link to the post where you can see the content of the video.',
  'If combined size of the attachments is greater than 10MB, email attachments will be ignored.',
];

/** The text of the check box, with a button that explains the limits. */
export function IncludeAttachmentsLabel() {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'newsletter_include_attachments_info' });
  return (
    <Row>
      Include posts attachments as email attachments
      <Icon
        icon={faInfoCircle}
        size={2}
        title={title}
        onClick={(event) => {
          // React click handlers further up do not see a click on the icon.
          event.stopPropagation();
          openModal(ModalType.information, {}, { paragraphs });
        }}
      />
    </Row>
  );
}

/**
 * A span, since a label element may hold only phrasing content, which excludes a div.
 */
const Row = styled.span`
  display: flex;
  align-items: center;
`;
