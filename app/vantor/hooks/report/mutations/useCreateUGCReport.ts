import type { ReportDetailsInput } from 'app/vantor/gql/generated/operations';
import { CREATE_UGC_REPORT } from 'app/vantor/gql/src/report/mutation/createUGCReport';
import { useAction } from 'app/vantor/hooks/shared/useAction';

export const UgcReportType = { post: 'post', comment: 'comment', profile: 'profile' } as const;
export type UgcReportType = keyof typeof UgcReportType;

export interface ReportDetails extends ReportDetailsInput {
  reportType: UgcReportType;
}

/** Reports user-generated content as inappropriate. */
export function useCreateUGCReport() {
  const [createReport, state] = useAction(CREATE_UGC_REPORT, (input: ReportDetails) => ({
    variables: { input },
    context: { ignoresAnswer: true },
  }));
  return { createReport, ...state };
}
