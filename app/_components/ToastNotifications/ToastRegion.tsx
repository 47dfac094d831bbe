import { ABOVE_DIALOGS } from 'app/_components/Modals/overlays';
import { stackingLevels, styled } from 'lib/styling';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { createPortal } from 'react-dom';
import type { ToastAnchor } from './toastQueue';

const sides = ['top', 'bottom'] as const;
const columns = ['left', 'center', 'right'] as const;

/** Undefined outside any provider; null until the outermost one has mounted the region. */
const RegionContext = createContext<HTMLElement | null | undefined>(undefined);

/**
 * The containers for toasts, above the page and its dialogs. Nested providers share them, so that
 * their toasts stack instead of overlapping.
 */
export function ToastRegion({ children }: { children: ReactNode }) {
  const outer = useContext(RegionContext);
  const [own, setOwn] = useState<HTMLElement | null>(null);
  if (outer !== undefined) return children;
  return (
    <RegionContext value={own}>
      {createPortal(
        <div ref={setOwn} {...{ [ABOVE_DIALOGS]: '' }}>
          {sides.map((vertical) =>
            columns.map((horizontal) => (
              <Column
                key={vertical + horizontal}
                data-anchor={`${vertical} ${horizontal}`}
                vertical={vertical}
                horizontal={horizontal}
              />
            )),
          )}
        </div>,
        document.body,
      )}
      {children}
    </RegionContext>
  );
}

/** Portals its children into an anchor's column or, without an anchor, the region itself. */
export function InToastRegion({ anchor, children }: { anchor?: ToastAnchor; children: ReactNode }) {
  const region = useContext(RegionContext);
  const container = anchor
    ? region?.querySelector(`[data-anchor="${anchor.vertical} ${anchor.horizontal}"]`)
    : region;
  return container && createPortal(children, container);
}

const alignment = { left: 'flex-start', center: 'center', right: 'flex-end' };

const Column = styled.div<ToastAnchor>`
  position: fixed;
  ${({ vertical }) => vertical}: 1rem;
  left: 0.5rem;
  right: 0.5rem;
  z-index: ${stackingLevels.toast};
  display: flex;
  flex-direction: ${({ vertical }) => (vertical === 'top' ? 'column' : 'column-reverse')};
  align-items: ${({ horizontal }) => alignment[horizontal]};
  pointer-events: none;
`;
