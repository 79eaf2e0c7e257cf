export enum ZuiHeaderType {
  /** White on the accent. */
  Default = 0,
  White = 1,
  Transparent = 2,
  /** Transparent and taller, for what the page itself puts into the middle. */
  Secondary = 3,
}
