export interface ZuiTimeParts {
  readonly hour: number;
  readonly minutes: number;
}

/** A distance from now. */
export interface ZuiTimeOffset {
  readonly addHours?: number;
  readonly addMinutes?: number;
}

export type ZuiMeridiem = 'AM' | 'PM';

const isWithin = (value: number, end: number) => Number.isInteger(value) && value >= 0 && value < end;
const wrap = (value: number, end: number) => ((value % end) + end) % end;

/** Wrapping a negative start would make a valid time of an invalid one. */
function notNegative(base: number, part: keyof ZuiTimeParts): number {
  if (!(base < 0)) return base;
  console.error(`base ${part} can not be negative`);
  return NaN;
}

/** A time of day, always of 24 hours. */
export class ZuiTime {
  #hour: number;
  #minutes: number;

  /** Without a source it is now. */
  constructor(source?: Date | ZuiTimeParts | ZuiTimeOffset | null) {
    const isParts = !!source && 'hour' in source;
    const date = source instanceof Date ? source : new Date();
    this.#hour = isParts ? source.hour : date.getHours();
    this.#minutes = isParts ? source.minutes : date.getMinutes();
    if (source && ('addHours' in source || 'addMinutes' in source)) {
      this.addHours(source.addHours ?? 0);
      this.addMinutes(source.addMinutes ?? 0);
    }
  }

  /** From "9:05" or "9:5"; what can't be read gives an invalid time. */
  static read(text: string): ZuiTime {
    const [hour, minutes] = text.split(':').map((part) => (part ? Number(part) : NaN));
    return new ZuiTime({ hour, minutes });
  }

  get hour(): number {
    return this.#hour;
  }
  get minutes(): number {
    return this.#minutes;
  }
  get minutesStr(): string {
    return String(this.#minutes).padStart(2, '0');
  }
  get meridiem(): ZuiMeridiem {
    return this.#hour < 12 ? 'AM' : 'PM';
  }

  getValid(): boolean {
    return isWithin(this.#hour, 24) && isWithin(this.#minutes, 60);
  }

  addHours(hours: number): void {
    this.#hour = wrap(notNegative(this.#hour, 'hour') + hours, 24);
  }

  addMinutes(minutes: number): void {
    const sum = notNegative(this.#minutes, 'minutes') + minutes;
    this.#minutes = wrap(sum, 60);
    this.addHours(Math.floor(sum / 60));
  }

  /** With the text of its half of the day the hours count to twelve. */
  toString(meridiem?: string): string {
    if (!this.getValid()) return '';
    return meridiem ? `${this.#hour % 12 || 12}:${this.minutesStr} ${meridiem}` : `${this.#hour}:${this.minutesStr}`;
  }

  toJSON(): string {
    return this.getValid() ? `${this.#hour}:${this.#minutes}` : '';
  }
}
