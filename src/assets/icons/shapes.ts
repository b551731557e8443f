/** Outlines that several icons share, on a square of 24 by 24. */
export const shapes = {
  heart: "M12 20S4 15.3 4 9.6A4.4 4.4 0 0 1 12 7a4.4 4.4 0 0 1 8 2.6C20 15.3 12 20 12 20z",
  cross: "M5.5 5.5l13 13M18.5 5.5l-13 13",
  back: "M15.5 4.5L8 12l7.5 7.5",
  magnifier: "M10.8 4.2a6.6 6.6 0 1 0 0 13.2 6.6 6.6 0 0 0 0-13.2zM15.7 15.7l4.1 4.1",
};
