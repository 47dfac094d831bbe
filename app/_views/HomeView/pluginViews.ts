import { NotBuiltYet } from 'app/navigation/routing/NotBuiltYet';

/** An iframe that replaces the whole home screen. */
export const MainPane = NotBuiltYet;
/** A home page made of blocks, beside the list. */
export const HomePage = NotBuiltYet;
/** An iframe beside the list. */
export const HomeScreen = NotBuiltYet;
