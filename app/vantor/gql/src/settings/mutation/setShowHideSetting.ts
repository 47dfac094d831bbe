import { graphql } from 'app/vantor/gql/graphql';

/** Sets from whom one element is hidden. */
export const SET_SHOW_HIDE_SETTING = graphql(`
  mutation SetShowHideSetting($input: SetShowHideSettingInput!) {
    setShowHideSetting(input: $input) {
      id
      settings
    }
  }
`);
