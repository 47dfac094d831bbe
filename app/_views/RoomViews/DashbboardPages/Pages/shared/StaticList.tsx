import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';

interface CountOption {
  id: string | number;
  name?: ReactNode;
  /** Shown if there is no `name`. */
  label?: ReactNode;
  count?: number | string;
}

interface StaticListProps<Option> {
  options: readonly Option[];
  onClick?: (option: Option) => void;
  /** The rows of "assigned" and "closed" lists can't be clicked. */
  type?: 'assigned' | 'open' | 'closed';
}

/** Rows of a name and a count. */
export function StaticList<Option extends CountOption>({
  options,
  onClick,
  type,
}: StaticListProps<Option>) {
  const isFixed = type === 'assigned' || type === 'closed';
  return (
    <List>
      {options.map((option) => {
        const cells = (
          <>
            <Name>{option.name ?? option.label}</Name>
            <span>{option.count}</span>
          </>
        );
        return (
          <li key={option.id}>
            {isFixed ? (
              <FixedListItem>{cells}</FixedListItem>
            ) : (
              <ListItem type="button" onClick={() => onClick?.(option)}>
                {cells}
              </ListItem>
            )}
          </li>
        );
      })}
    </List>
  );
}

const List = styled.ul`
  margin: 0;
  padding: 0;
  overflow: hidden;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  list-style: none;
  > li + li {
    border-top: inherit;
  }
`;

const Name = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
`;

const FixedListItem = styled(T6.withComponent('div'))`
  display: flex;
  justify-content: space-between;
  gap: 0.5rem;
  padding: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const ListItem = styled(FixedListItem.withComponent('button'))`
  width: 100%;
  border: 0;
  background: none;
  white-space: nowrap;
  outline-offset: -2px;
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[50]};
  }
  &:active {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
