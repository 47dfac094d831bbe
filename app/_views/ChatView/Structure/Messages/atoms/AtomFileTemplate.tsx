/*
 * Shows an attached file as a card with its name, its size and an icon that carries the extension.
 * The download button is there only when the atom has a url; without one, the card still names the
 * file.
 */
import { faCloudArrowDown, faFile } from '@fortawesome/free-solid-svg-icons';
import { downloadFile } from 'app/_helpers/downloadFile';
import { useTranslate } from 'app/_translate';
import type { ChatAtom } from 'app/vantor/hooks/chat/ChatMessage';
import { Glyph } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';

export function AtomFileTemplate({ atom }: { atom: ChatAtom }) {
  const { url, name, fileSize, fileExtension } = atom;
  const title = useTranslate({ id: 'click_to_download' });
  return (
    <Card>
      <FileIcon fileExtension={fileExtension} />
      <Details>
        <Name>{name}</Name>
        <Size>{fileSize}</Size>
      </Details>
      {url && <Icon icon={faCloudArrowDown} title={title} onClick={() => downloadFile(url)} />}
    </Card>
  );
}

/**
 * Hidden from screen readers. The extension is drawn over the glyph, and is left out when the atom
 * has none.
 */
const FileIcon = ({ fileExtension }: Pick<ChatAtom, 'fileExtension'>) => (
  <Sheet aria-hidden>
    <Glyph icon={faFile} />
    {fileExtension && <Extension>{fileExtension}</Extension>}
  </Sheet>
);

/**
 * With border-box, the 31rem include the padding and the border.
 */
const Card = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  box-sizing: border-box;
  max-width: 31rem;
  margin: 0.25rem 0;
  padding: 0.5rem 0.5rem 0.5rem 0.75rem;
  border: 1px solid ${neutral(300)};
  border-radius: 0.375rem;
`;

const Details = styled.div`
  display: grid;
  flex: 1;
`;

/**
 * The ellipsis needs all three declarations: without nowrap, a long name would wrap instead of
 * being cut.
 */
const Name = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const Size = styled.span`
  color: ${neutral(500)};
  font-size: 0.75rem;
`;

/**
 * The positioned parent that the extension's inset is measured from.
 */
const Sheet = styled.div`
  position: relative;
  display: flex;
  color: var(--accent);
  font-size: 3rem;
`;

/**
 * Held to the lower part of the sheet, and cut off if it is wider than that.
 */
const Extension = styled.span`
  position: absolute;
  inset: auto 0.125rem 0.5rem;
  overflow: hidden;
  color: ${white};
  font-size: 0.5rem;
  font-weight: bold;
  text-align: center;
  text-transform: uppercase;
`;
