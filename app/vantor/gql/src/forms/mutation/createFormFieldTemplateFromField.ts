import { graphql } from 'app/vantor/gql/graphql';

export const CREATE_FORM_FIELD_TEMPLATE_FROM_FIELD = graphql(`
  mutation CrateFormFieldTemplateFromField($input: CreateFormFieldTemplateFromFieldInput!) {
    crateFormFieldTemplateFromField(input: $input)
  }
`);
