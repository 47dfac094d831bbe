import type { SendCorvaneAcknowledgementInput } from 'app/vantor/gql/generated/operations';
import { SEND_CORVANE_ACKNOWLEDGEMENT } from 'app/vantor/gql/src/miniApps/mutation/sendCorvaneAcknowledgement';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useState } from 'react';
import type { ProfitCenter } from '../query/useCorvaneProfitCenters';

type Acknowledgement = Omit<SendCorvaneAcknowledgementInput, 'profitCenter' | 'metadataFields'> & {
  profitCenter?: ProfitCenter | null;
};

/** Acknowledges a post of this form for a profit center. */
export function useSendCorvaneAcknowledgement({ formId }: { formId?: number }) {
  const { data: form } = useForm({ formId });
  const [hasProfitCenterCheck, setHasProfitCenterCheck] = useState(true);
  const [send, state] = useAction(
    SEND_CORVANE_ACKNOWLEDGEMENT,
    (input: SendCorvaneAcknowledgementInput) => ({
      variables: { input },
      context: { ignoresAnswer: true },
    }),
  );

  /** Without a profit center it sends nothing and returns nothing. */
  function sendAcknowledgement({ profitCenter, ...details }: Acknowledgement) {
    setHasProfitCenterCheck(Boolean(profitCenter));
    if (!profitCenter) return;
    // Cached records also carry `__typename`, which an input refuses.
    const { id, name, segmentCategory, segment } = profitCenter;
    const metadata = form?.fields.filter(({ type }) => type === 'metadata') ?? [];
    return send({
      ...details,
      profitCenter: { id, name, segmentCategory, segment },
      metadataFields: metadata.map((field) => field.name),
    });
  }
  return { ...state, sendAcknowledgement, hasProfitCenterCheck };
}
