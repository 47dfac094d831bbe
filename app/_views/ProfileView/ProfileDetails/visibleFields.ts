import type { Form } from 'app/vantor/hooks/forms/query/Form';

/** The fields of the profiles' form that a member gets to see, also in their own profile. */
export const visibleFields = (form: Form | undefined, isAppAdmin: boolean) =>
  form?.fields.filter(({ security }) => isAppAdmin || security === 'all');
