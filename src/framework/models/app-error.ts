/**
 * Brings failures of any origin, such as HTTP answers, thrown errors, rejected promises and plain
 * texts, into one immutable-by-type shape. `get` is the way in for unknown values: it passes on
 * what already has the shape and hands the rest to `create`, which unwraps the cause and picks the
 * first usable code and message.
 */
interface Given {
  readonly code?: string;
  readonly message?: string;
  readonly messageResource?: unknown;
  readonly originalError?: unknown;
  readonly isServerControlledError?: boolean;
}
/** What failures of every origin may carry. */
interface Failure {
  readonly code?: unknown;
  readonly message?: unknown;
  readonly status?: unknown;
  readonly json?: { readonly code?: unknown; readonly message?: unknown } | null;
  readonly request?: unknown;
  readonly headers?: unknown;
  readonly isError?: unknown;
}
/**
 * Skips empty strings and whatever is no string, including the `false` that `unauthorized &&
 * '401'` gives for other failures.
 */
const firstText = (...values: unknown[]) => values.find((v): v is string => typeof v === 'string' && v !== '');

/** Every failure in one shape. */
export class AppError {
  readonly timestamp = new Date();

  private constructor(
    readonly code: string | undefined,
    readonly message: string | undefined,
    readonly messageResource: unknown,
    readonly originalError: unknown,
    /** The bank answered this error itself. */
    readonly isServerControlledError: boolean,
  ) {}

  static create({ code, message, messageResource, originalError, isServerControlledError }: Given = {}): AppError {
    // A failed promise arrives wrapped.
    const cause = (originalError as { rejection?: unknown } | undefined)?.rejection ?? originalError;
    const { code: ownCode, message: ownMessage, status, json } = (cause ?? {}) as Failure;
    const unauthorized = status === 401;
    // The order of arguments is the order of precedence: what the caller gives comes first, the
    // answer's body last. A bare status 401 yields `401` and `Unauthorized`.
    return new AppError(
      firstText(code, ownCode, unauthorized && '401', json?.code),
      firstText(message, cause, unauthorized && 'Unauthorized', ownMessage, json?.message),
      messageResource,
      cause,
      isServerControlledError === true || fromServer(cause),
    );
  }

  static get(error: unknown): AppError {
    return AppError.instanceof(error) ? error : AppError.create({ originalError: error });
  }

  static instanceof(value: unknown): value is AppError {
    // Goes by the shape and not by the class, so any object with a `Date` as its `timestamp`
    // passes.
    return (value as AppError | undefined)?.timestamp instanceof Date;
  }

  /** The check for values that change while they are drawn runs only in development. */
  static isErrorInProduction(error: unknown): boolean {
    // A failure without a message is tested as an empty text and so counts as an error in
    // production.
    return !/ExpressionChangedAfterItHasBeenChecked|NG0100/.test(AppError.get(error).message ?? '');
  }
}

function fromServer(cause: unknown): boolean {
  const { status, json, request, isError, headers } = (cause ?? {}) as Failure;
  return typeof status === 'number' && !!json?.code && !!json.message && !!request && isError === true && !!headers;
}
