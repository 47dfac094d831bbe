import type { FilledField } from 'app/_components/Post/PostContext/types';

/** Unsaved edits. Whatever the member didn't touch is absent, and isn't sent. */
export interface ProfileState {
  firstName?: string;
  lastName?: string;
  /** What each field's editor last reported, by `keyOf` the field. */
  fields?: Record<string, FilledField>;
}

export type ProfileStateAction =
  | { type: 'setFirstName'; firstName: string }
  | { type: 'setLastName'; lastName: string }
  | { type: 'setField'; filled: FilledField }
  /** Drops the edits that were sent, unless they have changed since. */
  | { type: 'saved'; sent: ProfileState }
  | { type: 'resetState' };

/** A field that was removed and its successor may have the same name. */
export const keyOf = ({ name, type }: FilledField['field']) => `${name} ${type}`;

const without = <Fields extends object>(fields: Fields, sent: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(([key, value]) => sent[key as keyof Fields] !== value),
  ) as Partial<Fields>;

export function profileReducer(state: ProfileState, action: ProfileStateAction): ProfileState {
  switch (action.type) {
    case 'setFirstName':
      return { ...state, firstName: action.firstName };
    case 'setLastName':
      return { ...state, lastName: action.lastName };
    case 'setField': {
      const { filled } = action;
      return { ...state, fields: { ...state.fields, [keyOf(filled.field)]: filled } };
    }
    case 'saved': {
      const { fields = {}, ...names } = state;
      const left = without(fields, action.sent.fields ?? {}) as typeof fields;
      return {
        ...without(names, action.sent),
        ...(Object.keys(left).length > 0 && { fields: left }),
      };
    }
    case 'resetState':
      return {};
    default:
      throw new Error(`Unknown profile action: ${JSON.stringify(action satisfies never)}`);
  }
}
