import type { ComponentType } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { DefaultFieldTypePlaceholder } from './DefaultFieldTypePlaceholder';
import type { FieldProps } from './FieldProps';
import type { FieldType } from './FieldType';

/** A kind of field that can be read but not written yet: writers see the stand-in for unknown kinds. */
export const forReaders = (type: FieldType, Field: ComponentType<FieldProps>) =>
  function ReadableField(props: FieldProps) {
    const { mode } = usePostContextState();
    if (mode !== PostMode.view) return <DefaultFieldTypePlaceholder type={type} />;
    return <Field {...props} />;
  };
