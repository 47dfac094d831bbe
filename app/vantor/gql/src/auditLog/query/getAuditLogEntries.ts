/*
 * A selection of audit log entries, with the total entry count beside the list.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_AUDIT_LOG_ENTRIES = graphql(`
  query GetAuditLogEntries($input: GetAuditLogInput!) {
    getAuditLogEntries(input: $input) {
      auditLogEntries {
        id
        userId
        action
        object
        logData
        timestamp
      }
      totalEntryCount
    }
  }
`);
