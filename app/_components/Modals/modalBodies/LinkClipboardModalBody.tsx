import { PreFormattedWithCopy } from 'app/_components/FormElements/PreFormattedWithCopy';
import { Translate, useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { CONFIG } from 'lib/config';
import { styled, T4, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { type MouseEvent, use } from 'react';
import { DialogTitleId } from '../DialogTitleId';

interface LinkClipboardProps {
  icsUrl: string;
  roomName: string;
}

function openHelp(event: MouseEvent) {
  event.preventDefault();
  openExternalLink(CONFIG.googleCalendarHelpUrl);
}

/** Explains how to add a room's calendar feed to Google Calendar. */
export default function LinkClipboardModalBody({ icsUrl, roomName }: LinkClipboardProps) {
  const copiedMessage = useTranslate({ id: 'copied_to_clipboard' });
  return (
    <Column>
      <T4 as="h2" id={use(DialogTitleId)}>
        <Translate id="sync_room_name_to_google_calendar" extraProps={{ loopName: roomName }} />
      </T4>
      <T6 as="p">
        <Translate id="please" />{' '}
        <a href={CONFIG.googleCalendarHelpUrl} onClick={openHelp}>
          <Translate id="click_here" />
        </a>{' '}
        <Translate id="to_read_googles_instructions" />
      </T6>
      <T6 as="p">
        <Translate id="follow_google_calendar_instructions" />
      </T6>
      <T6 as="p">
        <Translate id="google_calendar_access_url" />
      </T6>
      <PreFormattedWithCopy text={icsUrl} copiedMessage={copiedMessage} />
    </Column>
  );
}

const Column = styled.div`
  max-width: calc(100vw - 4rem);

  h2,
  p {
    margin: 0 0 1rem;
  }

  a {
    color: ${brandTextColor('primary')};
    text-decoration: underline;
  }

  pre {
    font-weight: bold;
    text-align: center;
    white-space: pre-wrap;
    word-break: break-all;
  }
`;
