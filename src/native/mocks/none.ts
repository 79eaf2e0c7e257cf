/** The shipped build has this in place of the mocks. */
export const areMocksWanted = () => false;
export const startNativeMocks = (..._: unknown[]) => false;
