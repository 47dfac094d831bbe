import { visuallyHidden } from 'app/_components/visuallyHidden';
import { Translate, useTranslate } from 'app/_translate';
import { decodeHTML } from 'lib/decodeHTML';
import { styled, T7 } from 'lib/styling';
import type { ReactNode } from 'react';
import { CoverBox } from './CoverBox';
import { RowTitle } from './RowTitle';
import { type RowState, rowColor, rowColors, withoutState } from './rowColors';

interface PostBaseProps extends RowState {
  cover?: ReactNode;
  sectionLabel?: ReactNode;
  /** As stored, with HTML entities. */
  title?: string;
  /** Shown in the top right corner. */
  bookmarkedFeatureIcon?: ReactNode;
  userAvatar?: ReactNode;
  displayName?: string | null;
  commentIcon?: ReactNode;
  timestamp?: ReactNode;
  archived?: boolean;
  /** Hides the post's room and author. */
  hideRoomInfo?: boolean;
  /** Shown instead of the room and author when they are hidden. */
  optionalRowText?: string;
  /** Whether the surrounding card is clickable. */
  clickable?: boolean;
  /** The URL that a click opens. */
  href?: string;
}

/** The layout of a post's row: cover image, room, title and author. */
export function PostBase({
  cover,
  sectionLabel = <Translate id="list_section" />,
  title,
  bookmarkedFeatureIcon,
  userAvatar,
  displayName,
  commentIcon,
  timestamp,
  read = false,
  selected = false,
  archived = false,
  hideRoomInfo = false,
  optionalRowText = '',
  clickable = false,
  href,
}: PostBaseProps) {
  const defaultTitle = useTranslate({ id: 'post_title' });
  return (
    <Row selected={selected} read={read}>
      <CoverImage>{cover}</CoverImage>
      <Lines>
        <TopLine>
          {!hideRoomInfo && <Label>{sectionLabel}</Label>}
          {bookmarkedFeatureIcon}
        </TopLine>
        <Title isNew={!read}>
          <RowTitle href={href} clickable={clickable} selected={selected}>
            {decodeHTML(title ?? defaultTitle)}
            {!read && (
              <Unread>
                {' '}
                <Translate id="unread" />
              </Unread>
            )}
          </RowTitle>
        </Title>
        {hideRoomInfo && <OptionalLine>{optionalRowText}</OptionalLine>}
        {archived && (
          <Archived>
            <Translate id="archived" />
          </Archived>
        )}
        {!hideRoomInfo && (
          <BottomLine>
            {userAvatar}
            <Name>{displayName}</Name>
            {timestamp}
            {commentIcon}
          </BottomLine>
        )}
      </Lines>
    </Row>
  );
}

const Row = styled('div', withoutState)<RowState>`
  ${rowColors}
  display: flex;
  gap: 0.75rem;
  padding: 0.625rem;
`;

const CoverImage = styled(CoverBox)`
  background: ${rowColor('cover')};
  color: ${rowColor('glyph')};
`;

const Lines = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  min-width: 0;
`;

const TopLine = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;

  /* The icon lies in the card's corner. */
  > :not(:last-child) {
    margin-right: 1.5rem;
  }
`;

const oneLine = `
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const Label = styled(T7)`
  ${oneLine}
  color: ${rowColor('text')};
`;

const Title = styled('div', { shouldForwardProp: (name) => name !== 'isNew' })<{ isNew: boolean }>`
  display: -webkit-box;
  overflow: hidden;
  margin: 0.125rem 0 0.375rem;
  color: ${rowColor('title')};
  font-weight: ${({ isNew }) => (isNew ? 700 : 600)};
  font-size: 1rem;
  line-height: 1.25rem;
  overflow-wrap: anywhere;
  -webkit-box-orient: vertical;
  -webkit-line-clamp: 2;
`;

const Unread = styled.span`
  ${visuallyHidden}
`;

const OptionalLine = styled(T7)`
  ${oneLine}
  height: 1rem;
  color: ${rowColor('quiet')};
`;

const Archived = styled(T7)`
  align-self: flex-end;
  padding: 0 0.375rem;
  border: 1px solid currentColor;
  border-radius: 0.375rem;
  color: ${rowColor('quiet')};
`;

const BottomLine = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin-top: auto;
  min-height: 1.5625rem;
`;

const Name = styled(T7)`
  ${oneLine}
  color: ${rowColor('text')};
`;
