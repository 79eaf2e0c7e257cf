import type { Entry } from '../../routes/lists.ts';

export const employmentStatuses: readonly Entry[] = [
  ['1', 'Employed', 'موظف'],
  ['2', 'Self-employed', 'عمل حر'],
  ['4', 'Retired', 'متقاعد'],
  ['5', 'Unemployed', 'غير موظف'],
  ['6', 'Student', 'طالب'],
];

export const incomeSources: readonly Entry[] = [
  ['1', 'Salary', 'راتب'],
  ['2', 'Own business', 'عمل خاص'],
  ['3', 'Pension', 'معاش تقاعدي'],
  ['4', 'Family support', 'دعم الأسرة'],
  ['5', 'Grant', 'مكافأة دراسية'],
];

/** Riyals a month. The keys pass from one digit to two, so that their order as texts is the wrong one. */
export const incomeRanges: readonly Entry[] = ['0 - 2,000', '2,001 - 5,000', '5,001 - 15,000', '15,001 - 30,000', '30,001 - 100,000'].map(
  (range, i) => [String(7 + i), range, range],
);

type Row = readonly [occupation: Entry, statuses: readonly string[], lowestRange: number, highestRange: number];
const table: readonly Row[] = [
  [['10', 'Engineer', 'مهندس'], ['1', '2'], 9, 11],
  [['11', 'Teacher', 'معلم'], ['1'], 8, 10],
  [['12', 'Nurse', 'ممرض'], ['1'], 8, 9],
  [['32', 'Labourer', 'عامل'], ['1'], 7, 8],
  [['57', 'Driver', 'سائق'], ['1', '2'], 7, 8],
  [['20', 'Shopkeeper', 'صاحب متجر'], ['2'], 8, 10],
  [['21', 'Gold dealer', 'تاجر ذهب'], ['1', '2'], 10, 11],
  [['40', 'Pensioner', 'متقاعد'], ['4'], 8, 9],
  [['50', 'No occupation', 'بدون مهنة'], ['5'], 7, 7],
  [['60', 'Student', 'طالب'], ['6'], 7, 8],
  // For beneficiaries of remittances, whose form then asks which.
  [['64', 'Other', 'أخرى'], [], 7, 11],
];

export const HIGH_RISK_OCCUPATION = '21';

/** Those of an employment status, or all. */
export const occupations = (status?: string): readonly Entry[] =>
  table.filter(([, statuses]) => !status || statuses.includes(status)).map(([occupation]) => occupation);

/** What people of this occupation earn. */
export const incomeRangesOf = (occupation: string): readonly Entry[] =>
  table
    .filter(([[key]]) => key === occupation)
    .flatMap(([, , lowest, highest]) => incomeRanges.filter(([key]) => Number(key) >= lowest && Number(key) <= highest));
