import { NotBuiltYet } from 'app/navigation/routing/NotBuiltYet';

/** A framed page in place of the whole home screen. */
export const MainPane = NotBuiltYet;
/** A home page made of blocks, beside the list. */
export const HomePage = NotBuiltYet;
/** A framed page beside the list. */
export const HomeScreen = NotBuiltYet;
