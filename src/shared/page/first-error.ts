/** A field that is wrong, or a message marked `data-error` that belongs to no field. */
const ERRORS = '[aria-invalid=true], [data-error]';

/**
 * Shows the first error of a page and gives it the focus, so that a screen reader says the field's name and what is wrong with it.
 * What the page's foot says is in view already, so it comes last.
 */
export function showFirstErrorOf(page: Element | null | undefined, foot?: Element): void {
  const errors = [...(page?.querySelectorAll<HTMLElement>(ERRORS) ?? [])];
  const first = errors.find((error) => !foot?.contains(error)) ?? errors[0];
  first?.scrollIntoView({ block: 'center' });
  if (first?.matches('[data-error]')) first.tabIndex = -1;
  // Of a group its first choice.
  const target = first?.matches('input, textarea, [tabindex]') ? first : first?.querySelector<HTMLElement>('input, [tabindex]');
  target?.focus({ preventScroll: true });
}
