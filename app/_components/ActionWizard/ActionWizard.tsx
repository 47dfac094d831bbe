/*
 * Puts a provider around three siblings: the step tabs, the pages and the buttons. The siblings
 * get no step data as props but read it from the context, so they must stay inside the provider.
 * Cancel and save go straight to the footer, and the remaining options to the provider.
 */
import { styled } from 'lib/styling';
import { ActionWizardContextProvider, type WizardOptions } from './ActionWizardContext';
import { ActionWizardFooter, type WizardActions } from './ActionWizardFooter';
import { ActionWizardHeader } from './ActionWizardHeader';
import { ActonWizardContent } from './ActonWizardContent';

/** A multi-step form that fills its container's height. Its pages say when they are complete. */
export const ActionWizard = ({ onCancel, onSave, ...options }: WizardOptions & WizardActions) => (
  <ActionWizardContextProvider {...options}>
    <Card>
      <ActionWizardHeader />
      <ActonWizardContent />
      <ActionWizardFooter onCancel={onCancel} onSave={onSave} />
    </Card>
  </ActionWizardContextProvider>
);

/**
 * The card needs a height from its container, since the pages are positioned absolutely and add
 * none of their own.
 */
const Card = styled.div`
  display: flex;
  flex-direction: column;
  width: 50rem;
  max-width: 100%;
  height: 100%;
  margin: 0 auto;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
