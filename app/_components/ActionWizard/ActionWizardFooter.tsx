/*
 * Draws the wizard's button bar and moves between its steps. The position and the completion marks
 * come from the shared context, where pages set them through `useStepCompleted`; the two callbacks
 * come from the wizard's owner. The forward button exists only while the current step is marked,
 * and on the last step it saves instead of moving.
 */
import { faAnglesLeft, faAnglesRight, faSave } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { MouseEvent } from 'react';
import { useActionWizardContext } from './ActionWizardContext';

export interface WizardActions {
  onCancel: () => void;
  onSave: () => void;
}

/** Cancel and back, and continue or save once the current step is complete. */
export function ActionWizardFooter({ onCancel, onSave }: WizardActions) {
  const wizard = useActionWizardContext();
  if (!wizard) return null;
  const { steps, currentStep, setCurrentStep, completedSteps } = wizard;
  const isCompleted = completedSteps.includes(currentStep);
  // With three steps, index 2 is the last one. An empty list gives 0 === -1, so it has no last
  // step.
  const isLast = currentStep === steps.length - 1;
  // `detail` is 1 for a single click and 2 for the second of a double click. It is 0 for a press
  // by keyboard, which therefore saves too.
  const goOn = ({ detail: clickCount }: MouseEvent) => {
    if (!isLast) setCurrentStep(currentStep + 1);
    // Save takes the place of Continue, so it would get the second half of a double click.
    else if (clickCount <= 1) onSave();
  };
  return (
    <Bar>
      <Cancel tertiary width="auto" text={<Translate id="cancel" />} onClick={() => onCancel()} />
      {currentStep > 0 && (
        <Button
          tertiary
          withBorder
          width="auto"
          leftIcon={faAnglesLeft}
          text={<Translate id="back" />}
          onClick={() => setCurrentStep(currentStep - 1)}
        />
      )}
      {isCompleted && (
        <Forward
          width="auto"
          rightIcon={isLast ? faSave : faAnglesRight}
          text={<Translate id={isLast ? 'save' : 'continue_normal'} />}
          onClick={goOn}
        />
      )}
    </Bar>
  );
}

const Bar = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  height: 4rem;
  padding: 0 0.75rem;
  border-top: 2px solid ${({ theme }) => theme.color.neutral[300]};
`;

/**
 * The automatic margin takes up the free space, which pushes the other buttons to the right edge.
 */
const Cancel = styled(Button)`
  margin-right: auto;
  padding: 0 0.75rem;
`;

const Forward = styled(Button)`
  padding-left: 0.75rem;
`;
