import type { StyledIcon } from 'lib/icons/iconStyle';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';

export interface WizardStep {
  id: string;
  title: string;
  icon: StyledIcon;
  component: ReactNode;
}

interface Wizard {
  steps: WizardStep[];
  setSteps: (steps: WizardStep[]) => void;
  /** An index into `steps`. */
  currentStep: number;
  setCurrentStep: (index: number) => void;
  completedSteps: number[];
  onSetStepCompleted: (index: number) => void;
  onRemoveStepCompleted: (index: number) => void;
}

export interface WizardOptions {
  /** Read on mount only. */
  orderedSteps: WizardStep[];
  /** The wizard goes to this step on mount, and whenever it changes. */
  currentStep?: number;
}

const ActionWizardContext = createContext<Wizard | null>(null);

export function ActionWizardContextProvider({
  orderedSteps,
  currentStep: requestedStep,
  children,
}: WizardOptions & { children: ReactNode }) {
  const [steps, setSteps] = useState(orderedSteps);
  const [currentStep, setCurrentStep] = useState(requestedStep ?? 0);
  const [completedSteps, setCompletedSteps] = useState<number[]>([]);
  useEffect(() => {
    if (requestedStep !== undefined) setCurrentStep(requestedStep);
  }, [requestedStep]);

  const actions = useMemo(
    () => ({
      setSteps,
      setCurrentStep,
      onSetStepCompleted: (index: number) =>
        setCompletedSteps((marks) => (marks.includes(index) ? marks : [...marks, index])),
      onRemoveStepCompleted: (index: number) =>
        setCompletedSteps((marks) => marks.filter((mark) => mark !== index)),
    }),
    [],
  );
  const value = useMemo(
    () => ({ steps, currentStep, completedSteps, ...actions }),
    [steps, currentStep, completedSteps, actions],
  );
  return <ActionWizardContext value={value}>{children}</ActionWizardContext>;
}

/** Null outside a wizard. */
export const useActionWizardContext = () => useContext(ActionWizardContext);

/** Lets a page report whether its step is complete, which the wizard requires to go on. */
export function useStepCompleted(index: number, isCompleted: boolean) {
  const wizard = useActionWizardContext();
  const report = isCompleted ? wizard?.onSetStepCompleted : wizard?.onRemoveStepCompleted;
  // At once: leaving an emptied field may be a press on Continue.
  useLayoutEffect(() => report?.(index), [report, index]);
}
