/** Unsaved edits. Whatever the member didn't touch is absent, and isn't sent. */
export interface ProfileState {
  firstName?: string;
  lastName?: string;
  /** What each field's editor last reported, by field name. */
  customFormFields?: Record<string, unknown>;
}

export type ProfileStateAction =
  | { type: 'setFirstName'; firstName: string }
  | { type: 'setLastName'; lastName: string }
  | { type: 'setCustomFormFiled'; customFormFieldUpdates: Record<string, unknown> }
  /** Drops the edits that were sent, unless they have changed since. */
  | { type: 'saved'; sent: ProfileState }
  | { type: 'resetState' };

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
    case 'setCustomFormFiled':
      return {
        ...state,
        customFormFields: { ...state.customFormFields, ...action.customFormFieldUpdates },
      };
    case 'saved': {
      const { customFormFields, ...names } = state;
      const custom = without(customFormFields ?? {}, action.sent.customFormFields ?? {});
      return {
        ...without(names, action.sent),
        ...(Object.keys(custom).length > 0 && { customFormFields: custom }),
      };
    }
    case 'resetState':
      return {};
    default:
      throw new Error(`Unknown profile action: ${JSON.stringify(action satisfies never)}`);
  }
}
