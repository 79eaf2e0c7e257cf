/*
 * Reads the phone's advertising ids and asks for the permission through `window.Advertisement`,
 * with both ids answered by way of `bare`. A refused permission passes the plug-in's error on
 * unchanged.
 */
import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';

/**
 * Gives a text such as `getIdfa success`.
 */
const log = (operation: string) => ({ done: `${operation} success` });

/** The phone's ids for advertisers. */
@Injectable({ providedIn: 'root' })
export class AdvertisementService extends nativeFeature('window.Advertisement', '[Advertisement Service]', {
  getIdfa: call('getIdfa', undefined, { answer: bare<string>(), log: log('getIdfa') }),
  getGoogleAdId: call('getGoogleAdId', undefined, { answer: bare<string>(), log: log('getGoogleAdId') }),
  requestPermissions: call('requestPermissions', undefined, { failure: (error) => error, log: log('requestPermissions') }),
}) {}
