/** Screen reader names of the show/hide icon, and of code boxes without a label. */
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
