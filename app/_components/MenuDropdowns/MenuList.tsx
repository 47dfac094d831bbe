import { faCircleExclamation, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { LongList } from 'app/_components/LongList/LongList';
import { announced } from 'app/_helpers/announce';
import { Translate } from 'app/_translate';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { type ReactNode, useMemo } from 'react';

export interface MenuListItem {
  id?: number | string;
  value: ReactNode;
  /** A heading between the names. */
  disabled?: boolean;
}

export interface MenuListProps {
  items?: readonly MenuListItem[];
  loading?: boolean;
  error?: unknown;
  /** Any click in it closes the menu. */
  footerComponent?: ReactNode;
  onClose: () => void;
}

const renderName = ({ value, disabled }: MenuListItem) =>
  disabled ? <Divider>{value}</Divider> : <Row>{value}</Row>;

/** A menu's scrolling list of names, with its loading, empty and failed states. */
export function MenuList({ items = [], loading, error, footerComponent, onClose }: MenuListProps) {
  useShownFailure(error);
  const rows = useMemo(
    () => items.map((item, index) => ({ ...item, id: item.id ?? `row-${index}` })),
    [items],
  );
  // After a failed refresh, the names from the cache stay.
  if (error && items.length === 0) {
    return (
      <Row role="alert">
        <Glyph icon={faCircleExclamation} />
        <Translate id="failed_to_fetch" />
      </Row>
    );
  }
  return (
    <>
      {items.length > 0 ? (
        // Focusable, so that the keyboard can scroll it.
        <List tabIndex={0}>
          <LongList items={rows} renderItem={renderName} refreshRows={undefined} />
        </List>
      ) : (
        <Row ref={loading ? undefined : announced}>
          {loading && <Glyph icon={faSpinner} spin />}
          <Translate id={loading ? 'list_loading' : 'no_one'} />
        </Row>
      )}
      {footerComponent && <Footer onClick={() => onClose()}>{footerComponent}</Footer>}
    </>
  );
}

const List = styled.div`
  max-height: 12.5rem;
  overflow-y: auto;

  &:focus-visible {
    outline: 2px solid currentcolor;
    outline-offset: -2px;
  }
`;

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-height: 2rem;
  padding: 0 0.75rem;
  font-size: 0.875rem;
  overflow-wrap: anywhere;
`;

const Divider = styled(Row)`
  margin: 0 0.75rem;
  padding: 0;
  border-bottom: 2px solid ${({ theme }) => theme.color.neutral[400]};
  color: ${({ theme }) => theme.color.neutral[200]};
  font-weight: 600;
`;

const Footer = styled.div`
  position: relative;
  box-shadow: 0 -0.125rem 0.375rem rgb(0 0 0 / 25%);
  text-align: center;

  &:empty {
    display: none;
  }
`;
