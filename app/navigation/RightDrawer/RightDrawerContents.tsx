import { FailureBoundary } from 'app/_components/FailureBoundary';
import { CloseButton } from 'app/_components/Modals/CloseButton';
import { useCloseOnBack } from 'app/_helpers/closeOnBack';
import { useHistory } from 'app/_helpers/history';
import { isComposing } from 'app/_helpers/isComposing';
import { PlaceProvider } from 'app/_helpers/unsavedWork/places';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import {
  type ComponentType,
  type FocusEvent,
  type KeyboardEvent,
  Suspense,
  useEffect,
  useRef,
} from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { draftsUrl } from '../routes';
import { useSplitPaneActions } from '../SplitPane/SplitPaneContext';
import { RightDrawerTypeMap } from './rightDrawerTypeMap';

/** Moves focus into the drawer when it opens, and restores it when it closes. */
function useDrawerFocus(isOpen: boolean) {
  const { focusOpenerOf } = useSplitPaneActions();
  const panel = useRef<HTMLDivElement>(null);
  const cameFrom = useRef<Element | null>(undefined);
  // Later it may come back from a dialog of the form, which is gone when the drawer closes.
  const onFocus = ({ relatedTarget }: FocusEvent) => {
    if (cameFrom.current === undefined) cameFrom.current = relatedTarget;
  };

  useEffect(() => {
    const element = panel.current;
    if (!isOpen || !element) return;
    // A form may have taken the focus for its first field already.
    if (!element.contains(document.activeElement)) {
      cameFrom.current = document.activeElement;
      element.focus({ preventScroll: true });
    }
    return () => {
      focusOpenerOf(element, cameFrom.current ?? null);
      cameFrom.current = undefined;
    };
  }, [isOpen, focusOpenerOf]);
  return { panel, onFocus };
}

interface RightDrawerContentsProps {
  /** Width of the transparent strip to the left of the panel. */
  overlapWidth: number;
}

/** The panel with its form and close button. */
export function RightDrawerContents({ overlapWidth }: RightDrawerContentsProps) {
  const drawer = useDrawerContext();
  const { setShowDetails } = useSplitPaneActions();
  const { pathname, search } = useHistory().location;
  const isOpen = drawer?.isRightDrawerOpen ?? false;
  const focus = useDrawerFocus(isOpen);
  const content = drawer?.rightDrawerType && RightDrawerTypeMap[drawer.rightDrawerType];
  const name = useTranslate({ id: content?.nameId ?? 'new_post' });
  const close = () => {
    drawer?.toggleRightDrawer({ open: false })();
    if (pathname + search === draftsUrl) setShowDetails(false, false);
  };
  useCloseOnBack(isOpen, close);
  if (!drawer) return null;
  // `RightDrawerRequest` has type-checked the props against the drawer type.
  const Content = content?.component as ComponentType<object> | undefined;
  /** Menus and dialogs of the form pass their keys on, but are elsewhere in the page. */
  const closeOnEscape = (event: KeyboardEvent) => {
    const { key, target, currentTarget, defaultPrevented } = event;
    if (key !== 'Escape' || defaultPrevented || isComposing(event.nativeEvent)) return;
    if (!currentTarget.contains(target as Node)) return;
    // The question about unsaved work opens at once, and would be closed by the same press.
    event.preventDefault();
    close();
  };
  return (
    <Panel
      ref={focus.panel}
      onFocus={focus.onFocus}
      onKeyDown={closeOnEscape}
      tabIndex={-1}
      aria-label={name}
      style={{ marginLeft: overlapWidth }}
    >
      <Close onClick={close} />
      {isOpen && Content && (
        <FailureBoundary resetKey={Content}>
          <PlaceProvider place={drawer.rightDrawerPlace}>
            <Suspense fallback={<Spinner size={40} />}>
              <Content {...drawer.rightDrawerProps} />
            </Suspense>
          </PlaceProvider>
        </FailureBoundary>
      )}
    </Panel>
  );
}

/** Above the content's own header. */
const Close = styled(CloseButton)`
  z-index: 11;
`;

const Panel = styled.section`
  box-sizing: border-box;
  position: relative;
  height: 100%;
  overflow: hidden auto;
  border-left: 1px solid ${({ theme }) => theme.color.neutral[200]};
  outline: none;
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.big};
`;
