import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post } from '@framework/connection/api-service';
import { OwnTransfer } from '../models/own-transfer';

@Injectable({ providedIn: 'root' })
export class OwntransfersPrivateApi extends apiService({
  getAlive: get('/private/v1/owntransfers/alive', many(OwnTransfer)),
  getPdfById: get('/private/v1/owntransfers/{{id}}/pdf', file),
  getOwntransfersPrivateById: get('/private/v1/owntransfers/{{id}}', OwnTransfer),
  patchOwntransfersPrivateById: patch('/private/v1/owntransfers/{{id}}', OwnTransfer, OwnTransfer),
  postOwntransfersPrivate: post('/private/v1/owntransfers', OwnTransfer, OwnTransfer),
}) {}
