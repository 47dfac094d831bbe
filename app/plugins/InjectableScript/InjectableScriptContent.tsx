/*
 * Turns each plugin into the component for its service type and passes it the plugin's options.
 * Each one has its own error boundary, so a service that throws while rendering leaves the others
 * in place.
 */
import type { InjectableScriptType } from 'app/vantor/hooks/plugins/query/InjectableScriptOptions';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import type { ComponentType } from 'react';
import {
  AdTaxi,
  FacebookPixel,
  GenericUrl,
  GooglePixel,
  IntercomChat,
  type ScriptOptions,
  Skyslope,
  Upscope,
} from './services';

/**
 * A `Map` finds only its own entries: a type of `constructor` gives undefined, where a plain
 * object would give an inherited function.
 */
const InjectableTypeMap = new Map<InjectableScriptType | undefined, ComponentType<ScriptOptions>>([
  ['intercomChat', IntercomChat],
  ['facebookPixel', FacebookPixel],
  ['googlePixel', GooglePixel],
  ['adTaxi', AdTaxi],
  ['upscope', Upscope],
  ['skyslope', Skyslope],
  ['genericUrl', GenericUrl],
]);

interface InjectableScriptContentProps {
  plugins: { id: number; typeSpecificProps?: ScriptOptions | null }[];
}

export default function InjectableScriptContent({ plugins }: InjectableScriptContentProps) {
  return plugins.map(({ id, typeSpecificProps: options }) => {
    const Service = InjectableTypeMap.get(options?.type);
    return (
      <ErrorBoundary key={id} fallback={() => null}>
        {Service && <Service {...options} />}
      </ErrorBoundary>
    );
  });
}
