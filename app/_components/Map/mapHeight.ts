export const MAP_HEIGHT = 300;
