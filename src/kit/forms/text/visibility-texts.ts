/** The eye beside a hidden text, for who can't see it. */
export const ZUI_VISIBILITY_TEXTS = {
  'zui-component.form-field.label-show': 'Show',
  'zui-component.form-field.label-hide': 'Hide',
};

declare module '@framework/i18n/text-key' {
  interface KnownTexts {
    fieldVisibility: keyof typeof ZUI_VISIBILITY_TEXTS;
  }
}
