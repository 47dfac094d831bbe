import { styled } from 'lib/styling';
import { useEffect, useRef } from 'react';
import { useActionWizardContext, type WizardStep } from './ActionWizardContext';

const DEFAULT_TRANSITION_TIME = 350;

/** The pages, side by side. All stay mounted, so that each keeps its state. */
export function ActonWizardContent() {
  const wizard = useActionWizardContext();
  if (!wizard) return null;
  const { steps, currentStep } = wizard;
  return (
    <Viewport>
      <Track style={{ left: `${-100 * currentStep}%` }}>
        {steps.map(({ id, title, component }, index) => (
          <ActionWizardContentPage
            key={id}
            title={title}
            component={component}
            isCurrent={index === currentStep}
          />
        ))}
      </Track>
    </Viewport>
  );
}

interface PageProps extends Pick<WizardStep, 'title' | 'component'> {
  isCurrent: boolean;
}

function ActionWizardContentPage({ title, component, isCurrent }: PageProps) {
  const page = useRef<HTMLElement>(null);
  const wasCurrent = useRef(isCurrent);
  // The button that led here may be gone, and Tab should go on with the new page's first field.
  useEffect(() => {
    if (isCurrent && !wasCurrent.current) page.current?.focus({ preventScroll: true });
    wasCurrent.current = isCurrent;
  }, [isCurrent]);
  return (
    <Page ref={page} aria-label={title} tabIndex={-1} inert={!isCurrent}>
      {component}
    </Page>
  );
}

/** Unlike `hidden`, `clip` can't be scrolled sideways by a field that takes the focus. */
const Viewport = styled.div`
  position: relative;
  flex: 1;
  overflow: clip;
`;

/** Moved by `left`, because a transform would capture the pages' fixed-position popups. */
const Track = styled.div`
  position: absolute;
  display: flex;
  width: 100%;
  height: 100%;
  @media (prefers-reduced-motion: no-preference) {
    transition: left ${DEFAULT_TRANSITION_TIME}ms ease-in-out;
  }
`;

const Page = styled.section`
  position: relative;
  flex: 0 0 100%;
  box-sizing: border-box;
  padding: 0.5rem;
  overflow: hidden auto;
  outline: none;
`;
