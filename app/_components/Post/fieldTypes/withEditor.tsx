import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { type ComponentType, Suspense } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PostMode } from '../PostContext/types';
import { ValidationWrapper } from '../PostFormFields/ValidationWrapper';
import type { FieldProps } from './FieldProps';

/** Builds a field from its view and its lazy editor. `height` is reserved while that loads. */
export function withEditor<Props extends Pick<FieldProps, 'name'> = FieldProps>(
  View: ComponentType<NoInfer<Props>>,
  loadEditor: () => Promise<{ default: ComponentType<NoInfer<Props>> }>,
  height = '4.5rem',
) {
  const Editor: ComponentType<Props> = lazy(loadEditor) as ComponentType<Props>;
  return function Field(props: Props) {
    const { mode } = usePostContextState();
    if (mode === PostMode.view) return <View {...props} />;
    return (
      <ValidationWrapper inputName={props.name}>
        <Suspense fallback={<Skeleton width="100%" height={height} />}>
          <Editor {...props} />
        </Suspense>
      </ValidationWrapper>
    );
  };
}
