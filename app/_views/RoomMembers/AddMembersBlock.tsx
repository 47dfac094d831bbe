/*
 * Lets a user pick owners and members for a room, without keeping the picks or the open state
 * itself. The caller passes both in and gets changes back through `onChange` and `onOpenChange`.
 * An effect moves the keyboard focus whenever the form and its button swap places.
 */
import { faUserPlus } from '@fortawesome/free-solid-svg-icons';
import { Action, Actions, LeftAction } from 'app/_components/Modals/modalBodies/actions';
import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { InviteComponent } from 'app/_components/Room/InviteComponent';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import { SectionInnerContainer } from 'app/_views/RoomEditor/SectionInnerContainer';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef } from 'react';

export interface Picked {
  owners: SearchEntity[];
  members: SearchEntity[];
}

interface AddMembersBlockProps extends Picked {
  /**
   * Gets both lists at once, because a pick in one can remove an entry from the other.
   */
  onChange: (picked: Picked) => void;
  isOpen: boolean;
  /**
   * Cancel calls this with false and nothing else. Whether the picks survive is up to the caller.
   */
  onOpenChange: (isOpen: boolean) => void;
  /**
   * While true, clicks on the save button are ignored, but cancel still works.
   */
  isSaving: boolean;
  onSave: () => unknown;
}

/**
 * Applied to the list that was not changed, so the latest pick wins: if id 7 is a member and is
 * then picked as owner, it stays in `owners` and leaves `members`.
 */
const without = (entries: SearchEntity[], others: SearchEntity[]) =>
  cleanSearchEntities(
    entries,
    others.map(({ id }) => id),
  );

/** The "Add members" button and the form it opens. An entry is in one of the two lists at most. */
export function AddMembersBlock({
  owners,
  members,
  onChange,
  isOpen,
  onOpenChange,
  isSaving,
  onSave,
}: AddMembersBlockProps) {
  const block = useRef<HTMLDivElement>(null);
  // Starts as false, so a block that mounts closed leaves the focus alone, while one that mounts
  // open moves it to the form.
  const wasOpen = useRef(false);
  // The form replaces the button that opened it, here or on another tab, which would drop the focus.
  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    // The form can take this focus through its `tabIndex` of -1, which keeps it out of the tab
    // order.
    block.current?.querySelector<HTMLElement>(isOpen ? 'section' : 'button')?.focus();
  }, [isOpen]);

  return (
    <ShowHideWrapper id="edit-room-button">
      <div ref={block}>
        {isOpen ? (
          <>
            <Form labelId="add_members" tabIndex={-1}>
              <InviteComponent
                owners={owners}
                onOwnersChange={(next) =>
                  onChange({ owners: next, members: without(members, next) })
                }
                members={members}
                onMembersChange={(next) =>
                  onChange({ owners: without(owners, next), members: next })
                }
              />
              <Buttons>
                <LeftAction tertiary onClick={() => onOpenChange(false)}>
                  <Translate id="cancel" />
                </LeftAction>
                <Action loading={isSaving} onClick={() => !isSaving && onSave()}>
                  <Translate id="save_changes" />
                </Action>
              </Buttons>
            </Form>
            <Rule />
          </>
        ) : (
          <Button
            tertiary
            withBorder
            padded
            rightIcon={faUserPlus}
            onClick={() => onOpenChange(true)}
          >
            <Translate id="add_members" />
          </Button>
        )}
      </div>
    </ShowHideWrapper>
  );
}

/**
 * The form is focused by script and not operated itself, so it shows no focus ring.
 */
const Form = styled(SectionInnerContainer)`
  outline: none;
`;

const Buttons = styled(Actions)`
  margin-top: 0.5rem;
`;

const Rule = styled.hr`
  margin: 0 0 0.75rem;
  border: 0;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;
