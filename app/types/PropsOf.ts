import type { ComponentType } from 'react';

type Own<Props, Given extends string> = Props extends unknown
  ? keyof Props extends Given
    ? Record<string, never>
    : Omit<Props, Given>
  : never;

/**
 * The props that a caller passes to a component in a lookup table, without those that its host adds
 * (`Given`). A placeholder, that is a plain function without parameters, accepts any.
 */
export type PropsOf<Component, Given extends string = never> = Component extends () => unknown
  ? object
  : Component extends ComponentType<infer Props>
    ? Own<Props, Given>
    : never;
