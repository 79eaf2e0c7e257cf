/*
 * Serves the lists of employment choices under several public and private paths at once. `under`
 * turns a group of paths into GET routes that share one list function, and `domain` joins the
 * groups. The lists themselves and their filters come from `employment-choices.ts`.
 */
import { employmentStatuses, incomeRanges, incomeRangesOf, incomeSources, occupations } from './employment-choices.ts';
import { entries, type Entry } from '../../routes/lists.ts';
import { domain, type Call, type Routes } from '../../routes/routes.ts';

/**
 * The list function runs at each request, because filtered lists depend on the path's parameters.
 */
const under = (paths: readonly string[], list: (params: Call['params']) => readonly Entry[]): Routes =>
  Object.fromEntries(paths.map((path) => [`GET ${path}`, ({ params }: Call) => entries(list(params))]));

const OCCUPATIONS = ['/public/v1/occupations', '/private/v1/occupations'];
/**
 * Used twice: as they stand for all ranges, and with an occupation code appended for the ranges of
 * that occupation.
 */
const RANGES = ['/public/v2', '/private/v1', '/private/v2'].map((version) => `${version}/monthly_incomes_information`);

/** Newcomers and customers choose from the same lists. */
export default domain(
  under(['/public/v2/employments_status_oao', '/private/v1/employments_status'], () => employmentStatuses),
  under(OCCUPATIONS, () => occupations()),
  under(
    [...OCCUPATIONS, '/public/v2/occupations', '/private/v2/occupations'].map((path) => `${path}/{{empStatus}}`),
    ({ empStatus }) => occupations(empStatus),
  ),
  under(['/public/v2/monthly_incomes', '/private/v2/monthly_incomes', '/private/v1/monthly_incomes/{{empStatus}}'], () => incomeSources),
  under(['/private/v1/monthly_incomes'], () => incomeSources.map(([key, ...words]) => [Number(key), ...words])),
  under(RANGES, () => incomeRanges),
  under(
    RANGES.map((path) => `${path}/{{occupationCode}}`),
    ({ occupationCode }) => incomeRangesOf(occupationCode),
  ),
);
