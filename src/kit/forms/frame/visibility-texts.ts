/** For who can't see the eye beside a hidden text, or the label of a code. */
export const ZUI_VISIBILITY_TEXTS = {
  'zui-component.form-field.label-show': 'Show',
  'zui-component.form-field.label-hide': 'Hide',
  'zui-component.form-field.label-code': 'Code',
};

declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    fieldVisibility: keyof typeof ZUI_VISIBILITY_TEXTS;
  }
}
