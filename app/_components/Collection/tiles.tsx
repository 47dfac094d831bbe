/*
 * Draws the items of a collection as cards. Both kinds of card share the title row, and a room's
 * card also loads and lists its folders.
 */
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useAdjustedSvgIcon } from 'app/_components/Icon/useAdjustedSvgIcon';
import { styled, T4 } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { Folders } from './Folders';
import type { ResolvedItem } from './ResolvedItem';
import { RowLink, row } from './RowLink';

export const Link = (item: ResolvedItem) => (
  <Card>
    <Title {...item} />
  </Card>
);

/**
 * The folders stand beside the title and not in it, since they are links themselves and links must
 * not be nested.
 */
export const Room = (item: ResolvedItem) => (
  <Card>
    <Title {...item} />
    <Folders id={item.id} />
  </Card>
);

function Title({ name, iconUrl, svgIcon, href }: ResolvedItem) {
  const icon = useAdjustedSvgIcon({ svgIcon });
  const content = (
    <>
      <IconImageSvgPreview src={iconUrl} svgIcon={icon} size={144} border="round" />
      <Name dir="auto">{name}</Name>
    </>
  );
  // Without an `href` the row keeps its layout but is a plain div, which has no hover colour and
  // takes no focus.
  return href ? <RowLink to={href}>{content}</RowLink> : <PlainRow>{content}</PlainRow>;
}

const Card = styled.li`
  box-sizing: border-box;
  width: 18.5rem;
  max-width: 100%;
  padding: 0.375rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const PlainRow = styled.div(row);

const Name = styled(T4)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
