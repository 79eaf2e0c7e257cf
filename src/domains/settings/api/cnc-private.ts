/*
 * Offers the calls that list the devices and activate, deactivate, promote or demote one of them.
 * The four posts send no body: pushId in the query names the device, and activation adds channels.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many, post, raw } from '@framework/connection/api-service';
import { DeviceRest } from '../models/cnc';

@Injectable({ providedIn: 'root' })
export class CncPrivateApi extends apiService({
  postActivateDevice: post('/private/v1/cnc/activateDevice', null, raw, { query: ['channels', 'pushId'] }),
  postDeactivateDevice: post('/private/v1/cnc/deactivateDevice', null, raw, { query: ['pushId'] }),
  postMakeNonPrimary: post('/private/v1/cnc/makeNonPrimary', null, raw, { query: ['pushId'] }),
  postMakePrimary: post('/private/v1/cnc/makePrimary', null, raw, { query: ['pushId'] }),
  getRetrieveDeviceList: get('/private/v1/cnc/retrieveDeviceList', many(DeviceRest)),
}) {}
