import type { ComponentType } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { DefaultFieldTypePlaceholder } from './DefaultFieldTypePlaceholder';
import type { FieldProps } from './FieldProps';
import type { FieldType } from './FieldType';

/** Wraps a field type that has no editor yet: outside view mode it renders a placeholder. */
export const viewModeOnly = (type: FieldType, Field: ComponentType<FieldProps>) =>
  function ReadableField(props: FieldProps) {
    const { mode } = usePostContextState();
    if (mode !== PostMode.view) return <DefaultFieldTypePlaceholder type={type} />;
    return <Field {...props} />;
  };
