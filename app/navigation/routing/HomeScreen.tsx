import type HomeView from 'app/_views/HomeView/HomeViewIndex';
import { type ComponentProps, lazy, useState } from 'react';

let Loaded: typeof HomeView | undefined;

/** Fetches the home screen's code before the frame around it is there. */
export async function preloadHomeScreen() {
  const module = await import('app/_views/HomeView/HomeViewIndex');
  Loaded = module.default;
  return module;
}

const OnDemand = lazy(preloadHomeScreen);

/** The home screen. What is only lazy would show its place holder first, even with its code there. */
export function HomeScreen(props: ComponentProps<typeof HomeView>) {
  const [Home] = useState(() => Loaded ?? OnDemand);
  return <Home {...props} />;
}
