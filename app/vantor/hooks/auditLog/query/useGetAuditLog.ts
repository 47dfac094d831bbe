import type {
  GetAuditLogEntriesQuery,
  GetAuditLogInput,
} from 'app/vantor/gql/generated/operations';
import { GET_AUDIT_LOG_ENTRIES } from 'app/vantor/gql/src/auditLog/query/getAuditLogEntries';
import { useLastData } from 'app/vantor/hooks/shared/useLastData';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type AuditLogEntry =
  GetAuditLogEntriesQuery['getAuditLogEntries']['auditLogEntries'][number];

/** What the log can be narrowed by. Members that are not set filter nothing. */
export type AuditFilters = Pick<
  GetAuditLogInput,
  'userId' | 'action' | 'object' | 'timestampStart' | 'timestampEnd'
>;

const none: GetAuditLogEntriesQuery['getAuditLogEntries'] = {
  auditLogEntries: [],
  totalEntryCount: 0,
};

/** One page of what administrators did, newest first. */
export function useGetAuditLog(input: GetAuditLogInput) {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_AUDIT_LOG_ENTRIES, {
    variables: { input },
  });
  // The total stays while a page loads. A grid would go back to its first page without it.
  const { totalEntryCount } = useLastData(data)?.getAuditLogEntries ?? none;
  const page = data?.getAuditLogEntries ?? { ...none, totalEntryCount };
  return { loading, error, data: page, refetch };
}
