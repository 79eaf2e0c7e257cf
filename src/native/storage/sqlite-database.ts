/*
 * Opens an SQLite database through a plug-in and runs SQL in it. The builders, from
 * `getCreateTableStatement` to `deleteRowStatement`, only put together a text with its parameters;
 * `transaction` or `selectTransaction` then runs it. `openDataBase` has to answer first, because
 * it fills the `database` field that the running methods use, and without it they fail with code
 * 500. Values are bound through question marks, while the names of tables and columns become part
 * of the text.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { done } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { type Observable, throwError } from 'rxjs';

export const SqliteLocation = { DEFAULT: 'default' } as const;

/** A question mark in the text stands for each parameter. */
export interface SqliteStatement {
  readonly text: string;
  readonly parameters: readonly unknown[];
}
export interface SqliteColumnDefinition {
  readonly name: string;
  readonly type: string;
  readonly isPrimaryKey?: boolean;
}
export interface SqliteTableDefinition {
  readonly name: string;
  readonly columns: readonly SqliteColumnDefinition[];
}
export interface SqliteCreateRequest {
  readonly tableData: readonly SqliteTableDefinition[];
  readonly abortOnFailure: boolean;
}
export interface SqliteDeleteRowRequest {
  readonly tableName: string;
  readonly column: string;
  readonly value: unknown;
}

interface SqlError {
  readonly message: string;
}
interface Transaction {
  executeSql(
    text: string,
    parameters: readonly unknown[],
    ok?: (transaction: Transaction, result: unknown) => void,
    fail?: (transaction: Transaction, error: SqlError) => void,
  ): void;
}
export interface SqliteDatabase {
  /**
   * The failure callback comes before the success one, the reverse of `executeSql`.
   */
  transaction(body: (transaction: Transaction) => void, fail: (error: SqlError) => void, ok: () => void): void;
}

const prefix = 'SQLITE DATABASE FEATURE';
const statement = (text: string, parameters: readonly unknown[] = []): SqliteStatement => ({ text, parameters });
/**
 * Gives `a=?, b=?` for `{ a: 1, b: 2 }` and a comma. The parameters have to come from
 * `Object.values` of the same object, which keeps the same order.
 */
const placeholders = (columns: object, separator: string) =>
  Object.keys(columns)
    .map((name) => `${name}=?`)
    .join(separator);
const refusal = (operation: string, error?: SqlError) => ({
  code: '500',
  operation,
  ...(error && { message: `Error processing SQL: ${error.message}` }),
});

@Injectable({ providedIn: 'root' })
export class SqliteDatabaseFeature extends nativeFeature('window.sqlitePlugin', prefix, {
  open: call(
    'openDatabase',
    (ok, fail, { name }: { readonly name: string }, keep: (database: SqliteDatabase) => void) => [
      { name, location: SqliteLocation.DEFAULT },
      (database: SqliteDatabase) => {
        // Keeps the database before reporting success, so that a caller may start a transaction as
        // soon as the answer arrives.
        keep(database);
        ok();
      },
      fail,
    ],
    {
      answer: done(),
      log: { called: 'Opening database..', done: 'Database Opened successfully!', failed: 'Open database ERROR:' },
    },
  ),
}) {
  /** The one that was opened last. */
  database?: SqliteDatabase;

  openDataBase(database: { readonly name: string }): Observable<NativeOperationResult> {
    return this.open(database, (opened) => (this.database = opened));
  }

  /**
   * Creates the tables, not the database itself, which must already be open. A table that exists
   * is left as it is, even if its columns differ.
   */
  createDatabase({ tableData, abortOnFailure }: SqliteCreateRequest): Observable<NativeOperationResult> {
    console.debug(`${prefix} Creating database..`);
    if (!this.database) return this.#closed('createDatabase');
    return this.transaction(
      tableData.map((table) => this.getCreateTableStatement(table)),
      abortOnFailure,
    );
  }

  /** Runs the statements in one transaction. With `abortOnFailure` it stops at the first empty entry. */
  transaction(statements: readonly (SqliteStatement | undefined)[], abortOnFailure: boolean): Observable<NativeOperationResult> {
    console.debug(`${prefix} Executing transaction..`);
    // Taken once, so that opening another database meanwhile doesn't change where these statements
    // run.
    const { database } = this;
    if (!database) return this.#closed('transaction');
    // For `[A, undefined, B]`, `end` is 1 with `abortOnFailure` and only A runs; without it A and
    // B run. The statements before the gap are still carried out.
    const end = abortOnFailure ? statements.findIndex((statement) => !statement) : -1;
    const run = (end < 0 ? statements : statements.slice(0, end)).filter((statement) => !!statement);
    return this.ask((observer) => {
      database.transaction(
        (transaction) => {
          // The single statement gets no callbacks: the outcome comes from the transaction's own
          // two.
          for (const { text, parameters } of run) transaction.executeSql(text, parameters);
        },
        (error) => observer.error(refusal('transaction', error)),
        () => {
          observer.next({ operation: 'transaction', code: '200' });
          observer.complete();
        },
      );
    });
  }

  selectTransaction({ text, parameters }: SqliteStatement): Observable<NativeOperationResult> {
    const operation = 'selectTransaction';
    const { database } = this;
    if (!database) return this.#closed(operation);
    return this.ask((observer) => {
      const fail = (error: SqlError) => observer.error(refusal(operation, error));
      // Held back until the transaction has succeeded, so that no result is given out from one
      // that fails at its end.
      let data: unknown;
      database.transaction(
        (transaction) => transaction.executeSql(text, parameters, (_, result) => (data = result)),
        fail,
        () => {
          observer.next({ code: '200', operation, data });
          observer.complete();
        },
      );
    });
  }

  getCreateTableStatement({ name, columns }: SqliteTableDefinition): SqliteStatement {
    const definitions = columns.map(({ name, type, isPrimaryKey }) => `${name} ${type}${isPrimaryKey ? ' primary key' : ''}`);
    return statement(`CREATE TABLE IF NOT EXISTS ${name} (${definitions.join(', ')})`);
  }

  /**
   * Names no columns, so the values must cover all of the table's columns in their order. Two
   * values give `VALUES (?,?)`.
   */
  insertStatement(table: string, values: readonly unknown[]): SqliteStatement {
    return statement(`INSERT INTO ${table} VALUES (${values.map(() => '?').join(',')})`, values);
  }

  /**
   * The condition's value goes last, as its question mark does: `{ a: 1, b: 2 }`, `id` and 7 give
   * `SET a=?, b=? WHERE id=?` with `[1, 2, 7]`.
   */
  updateStatementFromData(table: string, data: Readonly<Record<string, unknown>>, column: string, value: unknown): SqliteStatement {
    return statement(`UPDATE ${table} SET ${placeholders(data, ', ')} WHERE ${column}=?`, [...Object.values(data), value]);
  }

  /**
   * Booleans are compared as 1 and 0, because SQLite has no type of its own for them. An empty
   * `where` selects the whole table.
   */
  selectStatement(table: string, where: Readonly<Record<string, unknown>>): SqliteStatement {
    const conditions = placeholders(where, ' AND ');
    const parameters = Object.values(where).map((value) => (typeof value === 'boolean' ? Number(value) : value));
    return statement(`SELECT * FROM ${table}${conditions && ` WHERE ${conditions}`}`, parameters);
  }

  selectStatementSpecific(table: string, columns: readonly string[]): SqliteStatement {
    return statement(`SELECT ${columns.join(',')} FROM ${table}`);
  }

  selectStatementAll(table: string): SqliteStatement {
    return statement(`SELECT * FROM ${table}`);
  }

  clearTableStatement(table: string): SqliteStatement {
    return statement(`DELETE FROM ${table}`);
  }

  /**
   * Deletes each row that matches, which may be more than one.
   */
  deleteRowStatement({ tableName, column, value }: SqliteDeleteRowRequest): SqliteStatement {
    return statement(`DELETE FROM ${tableName} WHERE ${column}=?`, [value]);
  }

  /**
   * The error carries only a code and the operation; the advice goes to the log.
   */
  #closed(operation: string): Observable<never> {
    const advice = operation === 'createDatabase' ? 'before creating it' : 'and create it before doing transactions';
    console.debug(`${prefix} Create database ERROR, No database opened. Open a database ${advice}`);
    return throwError(() => refusal(operation));
  }
}
