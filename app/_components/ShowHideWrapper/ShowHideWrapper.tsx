import { lazy } from 'app/_helpers/lazy';
import { ModeType, useEditThemeContext } from 'app/navigation/contexts/EditThemeContext';
import { useShowHideSetting } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled } from 'lib/styling';
import { type ReactNode, Suspense, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { declarationsOf } from './declarationsOf';
import { isHidden } from './isHidden';

/** Lazy, because only super administrators ever see it. */
const EditMarks = lazy(() => import('./EditMarks'));

interface ShowHideWrapperProps {
  /** Name under which administrators hide and style the element. */
  id: string;
  /** Position of the edit overlay; use "inner" for an element at the edge of the window. */
  variant?: 'inner' | 'outer';
  /** Called whenever the setting has been applied, also when it hides the element. */
  onReady?: () => void;
  children: ReactNode;
}

/** Wraps a UI element that administrators can style, or hide from some members. */
export function ShowHideWrapper({ id, variant, onReady, children }: ShowHideWrapperProps) {
  const { loading, isOverdue, error, data: setting } = useShowHideSetting({ name: id });
  const { data: member } = useUser();
  // A setting that has not loaded can't be edited: saving would overwrite it blindly.
  const isEditing = useEditThemeContext()?.mode === ModeType.edit && !error && !isOverdue;
  const declarations = useMemo(() => declarationsOf(setting?.customCSS), [setting?.customCSS]);

  const block = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = block.current?.firstElementChild;
    // Applied as an inline style, so that custom CSS can't affect other elements.
    if (declarations && element instanceof HTMLElement) element.style.cssText = declarations;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: fire again when the setting changes
  useEffect(() => {
    if (!loading && !isEditing) onReady?.();
  }, [loading, isEditing, setting, onReady]);

  if (loading) return null;
  if (!isEditing && member && setting && isHidden(member, setting)) return null;
  return (
    // The key remounts the element when the custom CSS changes, so that no old styles remain.
    <Block key={declarations} ref={block} className="show-hide-wrapper" isEditing={isEditing}>
      {children}
      {isEditing && (
        <Suspense>
          <EditMarks id={id} setting={setting} isInner={variant === 'inner'} />
        </Suspense>
      )}
    </Block>
  );
}

const Block = styled('div', { shouldForwardProp: (name) => name !== 'isEditing' })<{
  isEditing: boolean;
}>`
  position: ${({ isEditing }) => (isEditing ? 'relative' : undefined)};
`;
