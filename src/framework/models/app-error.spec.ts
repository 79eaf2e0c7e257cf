/*
 * Feeds failures of several origins to `AppError.create` and checks the code, the message and
 * whether the bank answered.
 */
import { AppError } from './app-error';

/**
 * Has every field that marks an answer of the bank; the row with only a status lacks them and
 * gives false.
 */
const answer = { status: 500, json: { code: 'E1', message: 'No' }, request: {}, headers: {}, isError: true };

it.each([
  ['an answer of the bank', { originalError: answer }, 'E1', 'No', true],
  ['one without sign-in', { originalError: { status: 401 } }, '401', 'Unauthorized', false],
  ['a given code before that of the cause', { code: 'X', originalError: answer }, 'X', 'No', true],
  ['a text', { originalError: 'cut' }, undefined, 'cut', false],
  ['a failed promise', { originalError: { rejection: new Error('late') } }, undefined, 'late', false],
])('makes one shape of %s', (_, given, code, message, isServerControlledError) => {
  const error = AppError.create(given);
  expect(error).toMatchObject({ isServerControlledError });
  expect([error.code, error.message]).toEqual([code, message]);
  // An error already in shape comes back as the same object, not wrapped again.
  expect(AppError.get(error)).toBe(error);
});
