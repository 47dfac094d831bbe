import { graphql } from 'app/vantor/gql/graphql';

/** A form with all its fields. */
export const FORM_DETAILS_FIELDS = graphql(`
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
`);
