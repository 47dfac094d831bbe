import { ModeType, useEditThemeContext } from 'app/navigation/contexts/EditThemeContext';
import { useShowHideSetting } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled } from 'lib/styling';
import { lazy, type ReactNode, Suspense, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { declarationsOf } from './declarationsOf';
import { isHidden } from './isHidden';

/** Only super administrators ever see them. */
const EditMarks = lazy(() => import('./EditMarks'));

interface ShowHideWrapperProps {
  /** Name under which administrators hide and style the element. */
  id: string;
  /** Where the marks for editing lie; an element at the edge of the window needs them inside. */
  variant?: 'inner' | 'outer';
  /** Called whenever the setting has been applied, also when it hides the element. */
  onReady?: () => void;
  children: ReactNode;
}

/** An element of the screens that administrators can hide from some members, and style. */
export function ShowHideWrapper({ id, variant, onReady, children }: ShowHideWrapperProps) {
  const { loading, error, data: setting } = useShowHideSetting({ name: id });
  const { data: member } = useUser();
  // A setting that could not be read is not offered for editing: saving would replace it unseen.
  const isEditing = useEditThemeContext()?.mode === ModeType.edit && !error;
  const declarations = useMemo(() => declarationsOf(setting?.customCSS), [setting?.customCSS]);

  const block = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = block.current?.firstElementChild;
    // Set as one element's declarations, so that no text can reach beyond that element.
    if (declarations && element instanceof HTMLElement) element.style.cssText = declarations;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed setting is applied anew
  useEffect(() => {
    if (!loading && !isEditing) onReady?.();
  }, [loading, isEditing, setting, onReady]);

  if (loading) return null;
  if (!isEditing && member && setting && isHidden(member, setting)) return null;
  return (
    // Another look starts from a fresh element, which carries nothing of the last one.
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
