type Part = string | undefined;

/** Parts that are missing leave no gap. */
export const fullName = (...parts: readonly Part[]): string => parts.filter(Boolean).join(' ');
export const dashed = (...parts: readonly Part[]): string => parts.filter(Boolean).join(' - ');
