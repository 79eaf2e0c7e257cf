/*
 * Reads and changes the phone's address book through `plugins.ContactsManager`. The callbacks come
 * first in each argument list, followed by the fields or the contact.
 */
import { Injectable } from '@angular/core';
import { says } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { colons } from '@native/engine/log';

export interface Contact {
  readonly id?: string;
  readonly name?: string;
  readonly emails?: readonly string[];
  readonly phones?: readonly string[];
}
/**
 * Used when the caller names no fields. An empty list counts as none too, so `getContacts([])`
 * asks for phone, name and email.
 */
const FIELDS = ['phone', 'name', 'email'];
/**
 * Shared by creating a contact and adding to one.
 */
const about = (ok: unknown, fail: unknown, contact: Contact) => [ok, fail, contact];

/** The phone's address book. */
@Injectable({ providedIn: 'root' })
export class ContactsService extends nativeFeature('plugins.ContactsManager', colons('[CONTACTS FEATURE]'), {
  available: call('available', undefined, { answer: says('Is available') }),
  getContacts: call('getContacts', (ok, fail, fields?: readonly string[]) => [ok, fail, fields?.length ? fields : FIELDS], {
    answer: says<readonly Contact[]>('Got Contacts'),
  }),
  createContact: call('createContact', about, { answer: says('Contact create') }),
  addToExisting: call('addToExisting', about, { answer: says('Add to existing') }),
}) {}
