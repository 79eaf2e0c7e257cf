import { model, number, text } from '@framework/models/model';

export class PromotionResponse extends model('PromotionResponse', {
  description: text,
  descriptionDetails: text,
  id: text,
  img: text,
  logo: text,
  order: number,
  title: text,
  url: text,
}) {}

export class SearchFunctDto extends model('SearchFunctDto', {
  description: text,
  id: text,
  key: text,
  key_ar: text,
  key_en: text,
  name: text,
  parent: text,
  path: text,
  roles: text,
}) {}

export class SearchResultDto extends model('SearchResultDto', {
  keyword: text,
  redirectLink: text,
  searchResult: text,
}) {}
