/*
 * Applies one action to a collection's working copy and returns a new object, leaving the old
 * state untouched. `setFields` replaces top-level fields, while `setConfig` merges into the config
 * and keeps its other settings.
 */
import type { CollectionConfig, EditableCollection } from 'app/vantor/hooks/collections/Collection';

export type CollectionSettingsAction =
  | {
      type: 'setFields';
      fields: Partial<Pick<EditableCollection, 'value' | 'iconUrl' | 'svgIcon'>>;
    }
  | { type: 'setConfig'; config: Partial<CollectionConfig> };

/** Changes the working copy of one collection. */
export function reducer(
  state: EditableCollection,
  action: CollectionSettingsAction,
): EditableCollection {
  switch (action.type) {
    case 'setFields':
      return { ...state, ...action.fields };
    case 'setConfig':
      return { ...state, config: { ...state.config, ...action.config } };
  }
}
