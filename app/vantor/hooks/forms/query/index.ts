export type { Form, FormField } from './Form';
export { useForm } from './useForm';
export { useLazyForm } from './useLazyForm';
