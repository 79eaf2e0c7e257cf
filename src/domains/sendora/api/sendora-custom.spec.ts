/*
 * Checks that the field rules reach the subscriber as an object when they arrive as JSON text, and
 * unchanged otherwise.
 */
import { TestBed } from '@angular/core/testing';
import { Connection } from '@framework/connection/connection';
import { of } from 'rxjs';
import { SendoraApiCustom } from './sendora-custom';

it.each([
  ['text that holds JSON', '{"city":{"required":true}}', { city: { required: true } }],
  ['JSON', { city: {} }, { city: {} }],
  ['no configuration', [], []],
  ['nothing', '', ''],
])('reads the rules of a beneficiary’s fields from %s', (_, json, rules) => {
  // The fake `Connection` answers through `of`, synchronously, so `heard` can be checked right
  // after subscribing.
  TestBed.configureTestingModule({ providers: [{ provide: Connection, useValue: { request: () => of({ json }) } }] });
  const heard = vi.fn();
  TestBed.inject(SendoraApiCustom).loadAddbenFieldsConfigAsObject().subscribe(heard);
  expect(heard).toHaveBeenCalledWith(rules);
});
