/*
 * Pairs a trigger with a menu that is mounted only while open. The hook keeps the clicked element
 * as the anchor, which doubles as the open flag: a click sets it, and closing resets it to null,
 * which unmounts the menu. The placement flags affect the wrapper around the trigger, not the
 * menu.
 */
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { ActionMenu, type ActionMenuItem } from '../MenuDropdowns/ActionMenu';
import { MoreTrigger } from './MoreTrigger';
import { useMenuAnchor } from './useMenuAnchor';

interface Placement {
  absolute?: boolean;
  right?: boolean;
  left?: boolean;
  top?: boolean;
  bottom?: boolean;
  margined?: boolean;
}

interface MoreButtonProps extends Placement {
  items: ActionMenuItem[];
}

/** The three-dot button that opens an overflow menu. */
export function MoreButton({ items, ...placement }: MoreButtonProps) {
  const { anchor, open, close } = useMenuAnchor();
  const title = useTranslate({ id: 'more_actions' });
  return (
    <>
      <Position {...placement}>
        <MoreTrigger
          tertiary
          center
          width="2.5rem"
          label={title}
          isOpen={anchor !== null}
          onClick={open}
        />
      </Position>
      {anchor && <ActionMenu items={items} anchorEl={anchor} open onClose={close} />}
    </>
  );
}

/**
 * A set flag pins its side at 0. For example, `absolute`, `top` and `right` together put the
 * button in the top right corner of its positioned ancestor.
 */
const pinned = (isPinned?: boolean) => (isPinned ? 0 : 'auto');

/**
 * Forwarding only `children` keeps the placement flags off the DOM element.
 */
const Position = styled('div', { shouldForwardProp: (name) => name === 'children' })<Placement>(
  ({ absolute, right, left, top, bottom, margined }) => ({
    position: absolute ? 'absolute' : 'relative',
    right: pinned(right),
    left: pinned(left),
    top: pinned(top),
    bottom: pinned(bottom),
    margin: margined ? '0.5rem' : 'auto',
  }),
);
