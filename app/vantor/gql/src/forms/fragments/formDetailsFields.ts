import { gql, type TypedDocumentNode } from '@apollo/client';
import type { formDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** A form with all its fields. */
export const FORM_DETAILS_FIELDS: TypedDocumentNode<formDetailsFieldsFragment> = gql`
  fragment formDetailsFields on Form {
    id
    status
    name
    description
    type
    fields {
      id
      status
      name
      type
      label {
        input
        inputSearch
        search
        post
        buttonLabelLabel
      }
      options
      editable
      required
      values
      validationRegex
      security
      searchType
      searchRules
    }
    options {
      disableHashtags
      disableMentions
      disableGlobalAttachments
      titleLabel
    }
    canCreateFolder
    canCreatePost
    searchable
  }
`;
