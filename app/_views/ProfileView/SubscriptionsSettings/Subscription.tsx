import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate, useTranslate } from 'app/_translate';
import { useRemoveSubscription } from 'app/vantor/hooks/subscriptions/mutations/useRemoveSubscription';
import type { SubscriptionTarget } from 'app/vantor/hooks/subscriptions/query/useSubscriptions';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ReactNode } from 'react';
import { useSubscriptionToast } from './useSubscriptionToast';

interface SubscriptionProps extends SubscriptionTarget {
  id: number;
  name: string;
  /** The list row of what is followed. */
  children: ReactNode;
}

/** Something followed, with a button that unsubscribes after a confirmation. */
export function Subscription({ userId, type, id, name, children }: SubscriptionProps) {
  const { openModal } = useModal();
  const { unsubscribe } = useRemoveSubscription({ userId, type });
  const announce = useSubscriptionToast(name);
  const title = useTranslate({ id: 'unsubscribe_named', extraProps: { name } });

  const confirmAction = async () => {
    try {
      await unsubscribe({ subscriptionId: id });
    } catch {
      // The dialog closes either way; the error toast reports the failure.
      return;
    }
    announce('unsubscribe');
  };
  const ask = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="unsubscribe" /> },
      { message: <Translate id="unsubscribe_from_name" extraProps={{ name }} />, confirmAction },
    );
  return (
    <StyledRelativeContainer>
      <StyledRemoveButtonContainer icon={faTimes} title={title} onClick={ask} />
      {children}
    </StyledRelativeContainer>
  );
}

const StyledRelativeContainer = styled.div`
  position: relative;
  isolation: isolate;
`;

const StyledRemoveButtonContainer = styled(Icon)`
  position: absolute;
  top: 0;
  right: 0;
  z-index: 1;
  color: ${neutral(600)};
`;
