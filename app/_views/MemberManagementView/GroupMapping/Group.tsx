import { GroupItem } from 'app/_components/Group/GroupItem';
import { useTranslate } from 'app/_translate';
import { Footer } from 'app/_views/ListViews/ListItems/Base/Footer/Footer';
import type { Group as GroupRecord } from 'app/vantor/hooks/groups/query/Group';
import { styled } from 'lib/styling';
import { memo } from 'react';
import { FooterActions } from './FooterActions';

interface GroupProps {
  group: GroupRecord;
  /** Undefined until it is opened first: a long list would otherwise mount every card's actions. */
  isOpen: boolean | undefined;
  onToggle: (groupId: number) => void;
}

/** A group's card. A click on it opens its actions. */
export const Group = memo(function Group({ group, isOpen, onToggle }: GroupProps) {
  const toggle = () => onToggle(group.id);
  const footerName = useTranslate({ id: 'more_actions' });
  return (
    <GroupItem
      group={group}
      onClick={toggle}
      isOpen={Boolean(isOpen)}
      footer={
        <Footer opened={isOpen} onClick={toggle} name={footerName}>
          {isOpen !== undefined && (
            <Padded>
              <FooterActions group={group} />
            </Padded>
          )}
        </Footer>
      }
    />
  );
});

const Padded = styled.div`
  padding: 0.5rem 0.5rem 0;
`;
