import { model, text } from '@framework/models/model';

export class WorkInformation extends model('WorkInformation', {
  dateJoin: text,
  dateJoinHijri: text,
  employerName: text,
  employerStatus: text,
  employmentStatus: text,
  jobTitle: text,
  lstAcademicQual: text,
  lstBusActivity: text,
  lstBusActivityDescription: text,
  lstBusSubActivity: text,
  lstBusSubActivityDescription: text,
  lstOccupation: text,
  occupation: text,
}) {}
