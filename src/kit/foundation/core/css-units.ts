/** Conversions at the size of type that the customer has chosen, read anew each time. */
export class ZuiCssUnits {
  static convertRemToPixels(rem: number): number {
    return rem * rootFontSize();
  }

  static convertPixelsToRem(pixels: number): number {
    return pixels / rootFontSize();
  }

  /** Of a custom property, such as `--zui-grid-md`. */
  static getCssRootVariableValue(name: string): string {
    return getComputedStyle(document.documentElement).getPropertyValue(name);
  }
}

const rootFontSize = () => parseFloat(getComputedStyle(document.documentElement).fontSize);
