import { faChevronDown } from '@fortawesome/free-solid-svg-icons';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import type { AnchoredMenuProps } from 'app/_components/MenuDropdowns/DefaultListMenu';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { type ReactNode, Suspense } from 'react';

interface CountButtonProps {
  label: string;
  /** Empty if unknown. */
  count: number | '';
  icon?: ReactNode;
  renderMenu: (props: AnchoredMenuProps) => ReactNode;
}

/** A count that opens the list of the members behind it. */
export function CountButton({ label, count, icon, renderMenu }: CountButtonProps) {
  const { anchor, open, close } = useMenuAnchor();
  return (
    <>
      <WidgetButton
        type="button"
        aria-label={count === '' ? label : `${label}: ${count}`}
        aria-haspopup="dialog"
        aria-expanded={anchor !== null}
        onClick={open}
      >
        {icon}
        {count}
        <Glyph icon={faChevronDown} />
      </WidgetButton>
      {anchor && (
        <Suspense>{renderMenu({ anchorEl: anchor, open: true, onClose: close })}</Suspense>
      )}
    </>
  );
}

export const WidgetFrame = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 2.25rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  user-select: none;
`;

export const WidgetButton = styled.button`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  height: 100%;
  padding: 0 0.625rem;
  border: 0;
  background: none;
  color: inherit;
  font: 700 0.875rem ${({ theme }) => theme.font.family};
  cursor: pointer;

  &:not(:first-of-type) {
    border-left: 2px solid ${({ theme }) => theme.color.neutral[200]};
  }
  @media (hover: hover) {
    &:hover {
      background: ${({ theme }) => theme.color.neutral[100]};
    }
  }
`;
