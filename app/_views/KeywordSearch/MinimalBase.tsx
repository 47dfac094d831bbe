import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { RowTitle } from 'app/_views/ListViews/ListItems/Base/RowTitle';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { splitAtKeyword } from './splitAtKeyword';

/** Each type is also the id of its label. */
type MinimalItemType = 'post' | 'profile' | 'room';

interface MinimalBaseProps {
  avatar: ReactNode;
  icon: IconDefinition;
  title?: string | null;
  type: MinimalItemType;
  keyword: string;
  href: string;
  selected?: boolean;
}

/** A compact result row with the keyword in bold. Clicking opens `href` and closes the dialog. */
export function MinimalBase(props: MinimalBaseProps) {
  const { avatar, icon, title, type, keyword, href, selected } = props;
  const { closeModal } = useModal();
  const open = () => {
    void history.push(href);
    closeModal();
  };
  const parts = splitAtKeyword(title ?? '', keyword);
  return (
    <ListItem clickable boxShadow={false} selected={selected} onClick={open}>
      <Row>
        <Tile>{avatar}</Tile>
        <Lines>
          <Title>
            <RowTitle clickable href={href} selected={selected}>
              {parts.map((part, index) =>
                // biome-ignore lint/suspicious/noArrayIndexKey: the parts have only their position
                index % 2 ? <Match key={index}>{part}</Match> : part,
              )}
            </RowTitle>
          </Title>
          <Kind>
            <KindIcon icon={icon} size={1} />
            <Translate id={type} />
          </Kind>
        </Lines>
      </Row>
    </ListItem>
  );
}

const Row = styled.div`
  display: flex;
  gap: 0.75rem;
  padding-right: 0.5rem;
  :not([aria-current='true']) > &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;

const Tile = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 4rem;
  height: 4rem;
`;

const Lines = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  justify-content: flex-end;
  min-width: 0;
`;

const Title = styled.div`
  overflow: hidden;
  font-size: 1rem;
  line-height: 1.25rem;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const Match = styled.b`
  font-weight: 650;
`;

const Kind = styled.div`
  display: flex;
  align-items: center;
  justify-content: flex-end;
  gap: 0.25rem;
  height: 1.375rem;
  font-size: 0.75rem;
  white-space: nowrap;
`;

const KindIcon = styled(Icon)`
  font-size: inherit;
`;
