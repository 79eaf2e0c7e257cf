import { ErrorHandler, type Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { type ApiRequest } from '@framework/connection/request';
import { Observable, type Subscriber } from 'rxjs';

type Body = Readonly<Record<string, unknown>>;
/** Fails in place of an answer. */
export class Refusal {
  constructor(readonly status = 400) {}
}

/**
 * A bank for unit tests, which answers only when it is told to. A request reads like "GET banks country=EGY", without the start
 * of its path; the first key of `answers` that it begins with counts.
 */
export class ScriptedBank {
  readonly asked: string[] = [];
  readonly bodies: Body[] = [];
  /** What has reached the application's error handler. */
  readonly told: unknown[] = [];
  /** Requests that begin like this wait. */
  holdBack?: string;
  #open: { line: string; caller: Subscriber<unknown> }[] = [];

  constructor(public answers: Readonly<Record<string, unknown>>) {}

  readonly providers: Provider[] = [
    { provide: API_CONFIG, useValue: { prefix: '' } },
    { provide: Connection, useValue: { request: (request: ApiRequest) => this.#take(request) } },
    { provide: ErrorHandler, useValue: { handleError: (failure: unknown) => this.told.push(failure) } },
  ];

  /** Answers until the app asks no more. */
  async answerAll(): Promise<void> {
    for (let quietRounds = 0; quietRounds < 3; quietRounds++) {
      await new Promise((resolve) => setTimeout(resolve));
      TestBed.tick();
      const due = this.#open.filter(({ line }) => !this.holdBack || !line.startsWith(this.holdBack));
      this.#open = this.#open.filter((one) => !due.includes(one));
      for (const { line, caller } of due) {
        const json = Object.entries(this.answers).find(([start]) => line.startsWith(start))?.[1];
        if (json instanceof Refusal) caller.error(json);
        else caller.next({ json, headers: {} });
        caller.complete();
        quietRounds = -1;
      }
    }
  }

  #take({ method, url = '', params = {}, query = {}, body }: ApiRequest) {
    return new Observable((caller) => {
      const path = url.replace(/^\/\w+\/v\d\/(sendora\/)?/, '').replace(/{{(\w+)}}/g, (_, name: string) => String(params[name]));
      const given = Object.entries(query).flatMap(([name, value]) => (value === undefined ? [] : `${name}=${String(value)}`));
      const { state } = (body ?? {}) as { state?: string };
      const line = [method, path, ...given.sort(), ...(method === 'PATCH' && state ? [state] : [])].join(' ');
      this.asked.push(line);
      if (body) this.bodies.push(body as Body);
      this.#open.push({ line, caller });
    });
  }
}

/** A record as it travels, without the fields that are unset. */
export const filled = (json: object | undefined) => Object.fromEntries(Object.entries(json ?? {}).filter(([, value]) => value !== null));
