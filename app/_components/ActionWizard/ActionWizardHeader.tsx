import { faAnglesRight } from '@fortawesome/free-solid-svg-icons';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Icon } from 'lib/components/Icon';
import { styled, T4 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { Fragment } from 'react';
import { useActionWizardContext, type WizardStep } from './ActionWizardContext';

/** A tab for each step. Tabs lead back, never ahead. */
export function ActionWizardHeader() {
  const wizard = useActionWizardContext();
  const { isMobile } = useMobileDesktopMedia();
  if (!wizard) return null;
  const { steps, currentStep, setCurrentStep } = wizard;
  return (
    <>
      <Row>
        {steps.map(({ id, title, icon }, index) => (
          <Fragment key={id}>
            {index > 0 && (
              <Chevron isPassed={index <= currentStep}>
                <Icon icon={faAnglesRight} size={1.5} />
              </Chevron>
            )}
            <HeaderTab
              title={title}
              icon={icon}
              active={index <= currentStep}
              isCurrent={index === currentStep}
              onClick={() => setCurrentStep(index)}
            />
          </Fragment>
        ))}
      </Row>
      {isMobile && <Strip>{steps[currentStep]?.title}</Strip>}
    </>
  );
}

interface HeaderTabProps extends Pick<WizardStep, 'title' | 'icon'> {
  /** The step has been reached. */
  active: boolean;
  isCurrent: boolean;
  onClick: () => void;
}

function HeaderTab({ title, icon, active, isCurrent, onClick }: HeaderTabProps) {
  const { isMobile } = useMobileDesktopMedia();
  return (
    <Tab
      type="button"
      title={isMobile ? title : undefined}
      aria-current={isCurrent ? 'step' : undefined}
      disabled={!active}
      onClick={onClick}
    >
      <Icon icon={icon} size={2} />
      {!isMobile && <T4>{title}</T4>}
    </Tab>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  border-bottom: 2px solid ${({ theme }) => theme.color.neutral[300]};
`;

const Tab = styled.button`
  display: flex;
  flex: 1;
  align-items: center;
  justify-content: center;
  min-height: 4rem;
  padding: 0;
  border: 0;
  outline-offset: -4px;
  background: none;
  color: ${({ theme }) => readableOn(theme.color.white, theme.color.primary)};
  cursor: pointer;
  user-select: none;
  &:disabled {
    color: ${({ theme }) => theme.color.neutral[600]};
    cursor: default;
  }
`;

const Chevron = styled.div<{ isPassed: boolean }>`
  color: ${({ theme, isPassed }) =>
    isPassed ? readableOn(theme.color.white, theme.color.primary) : 'inherit'};
`;

const Strip = styled(T4)`
  padding: 0.5rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;
