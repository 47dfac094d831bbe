/*
 * Shows the recipients, subject and content of a sent newsletter, all read-only, in one scrolling
 * box. Recipients and subject are rendered as plain text, while the HTML body goes into a
 * `SandboxedPage`. The same translated title names both the dialog and that page.
 */
import { SandboxedPage } from 'app/_components/EmailEditor/SandboxedPage';
import { Label } from 'app/_components/FormElements/Label';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { DialogName } from '../DialogTitleId';

interface SentEmailPreviewProps {
  emails: readonly string[];
  subjectText: string;
  htmlBody: string;
}

/** A newsletter as it was sent. */
export default function SentEmailPreviewModalBody({
  emails,
  subjectText,
  htmlBody,
}: SentEmailPreviewProps) {
  const { translate } = useTranslation();
  const title = useTranslate({ id: 'newsletter_sent_email' });
  return (
    <Scroller tabIndex={0}>
      <DialogName>{title}</DialogName>
      <Row>
        <Label>{translate('sent_email_recipients')}</Label>
        <Recipients tabIndex={0}>{emails.join('\n')}</Recipients>
      </Row>
      <Row>
        <Label>{translate('sent_email_subject')}</Label>
        <Text>{subjectText}</Text>
      </Row>
      <Label>{translate('sent_email_content')}</Label>
      <Paper>
        <SandboxedPage title={title} html={htmlBody} />
      </Paper>
    </Scroller>
  );
}

/**
 * Its `tabIndex` lets the keyboard focus and scroll it. With a 16px root font it is 600px high,
 * but in a window 800px high `60vh` caps it at 480px.
 */
const Scroller = styled.div`
  box-sizing: border-box;
  width: 37.5rem;
  max-width: calc(100vw - 3rem);
  height: 37.5rem;
  max-height: 60vh;
  padding: 1rem;
  overflow-y: auto;
`;

const Row = styled.div`
  display: flex;
  align-items: baseline;
  gap: 0.25rem;
  margin-bottom: 0.5rem;
`;

/**
 * `user-select: text` keeps the text selectable for copying even where an ancestor turns selection
 * off.
 */
const Text = styled(T6.withComponent('div'))`
  min-width: 0;
  color: ${neutral(600)};
  font-weight: normal;
  overflow-wrap: anywhere;
  user-select: text;
`;

/**
 * `pre-line` turns the line breaks of the joined list into one address per line. A long list
 * scrolls by itself after 10rem, so the subject and content stay near.
 */
const Recipients = styled(Text)`
  flex: 1;
  max-height: 10rem;
  white-space: pre-line;
  overflow-y: auto;
`;

const Paper = styled.div`
  margin-top: 0.25rem;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
