/** What an IBAN begins with, by the bank's code of the country. Some countries use France's. */
// prettier-ignore
export const COUNTRY_ALPHA2_BY_ALPHA3: ReadonlyMap<string, string> = new Map(Object.entries({
  ABW: 'AW', AGO: 'AO', AIA: 'AI', ALB: 'AL', ARE: 'AE', ARG: 'AR', ARM: 'AM', ASM: 'AS', ATG: 'AG', AUS: 'AU', AUT: 'AT', BDI: 'BI',
  BEL: 'BE', BEN: 'BJ', BES: 'BQ', BFA: 'BF', BGD: 'BD', BGR: 'BG', BHR: 'BH', BHS: 'BS', BIH: 'BA', BLM: 'FR', BLR: 'BY', BLZ: 'BZ',
  BMU: 'BM', BOL: 'BO', BRA: 'BR', BRB: 'BB', BRN: 'BN', BTN: 'BT', BWA: 'BW', CAF: 'FR', CAN: 'CA', CHE: 'CH', CHL: 'CL', CHN: 'CN',
  CIV: 'CI', CMR: 'CM', COD: 'CD', COG: 'CG', COL: 'CO', COM: 'KM', CPV: 'CV', CRI: 'CR', CYM: 'KY', CYP: 'CY', CZE: 'CZ', DEU: 'DE',
  DJI: 'DJ', DMA: 'DM', DNK: 'DK', DOM: 'DO', DZA: 'DZ', ECU: 'EC', EGY: 'EG', ERI: 'ER', ESP: 'ES', EST: 'EE', ETH: 'ET', FIN: 'FI',
  FJI: 'FJ', FRA: 'FR', FSM: 'FM', GAB: 'GA', GBR: 'GB', GEO: 'GE', GHA: 'GH', GIB: 'GI', GIN: 'GN', GLP: 'FR', GMB: 'GM', GNB: 'GW',
  GNQ: 'GQ', GRC: 'GR', GRD: 'GD', GRL: 'GL', GTM: 'GT', GUF: 'FR', GUM: 'GU', GUY: 'GY', HKG: 'HK', HND: 'HN', HRV: 'HR', HTI: 'HT',
  HUN: 'HU', IDN: 'ID', IND: 'IN', IRL: 'IE', IRQ: 'IQ', ISL: 'IS', ITA: 'IT', JAM: 'JM', JOR: 'JO', JPN: 'JP', KAZ: 'KZ', KEN: 'KE',
  KGZ: 'KG', KHM: 'KH', KNA: 'KN', KOR: 'KR', KWT: 'KW', LAO: 'LA', LBN: 'LB', LBR: 'LR', LBY: 'LY', LCA: 'LC', LIE: 'LI', LKA: 'LK',
  LSO: 'LS', LTU: 'LT', LUX: 'LU', LVA: 'LV', MAC: 'MO', MAF: 'FR', MAR: 'MA', MDA: 'MD', MDG: 'MG', MDV: 'MV', MEX: 'MX', MHL: 'MH',
  MKD: 'MK', MLI: 'ML', MLT: 'MT', MNE: 'ME', MNG: 'MN', MOZ: 'MZ', MRT: 'MR', MSR: 'MS', MTQ: 'FR', MUS: 'MU', MWI: 'MW', MYS: 'MY',
  MYT: 'YT', NAM: 'NA', NCL: 'FR', NER: 'NE', NGA: 'NG', NIC: 'NI', NLD: 'NL', NOR: 'NO', NPL: 'NP', NZL: 'NZ', OMN: 'OM', PAK: 'PK',
  PAN: 'PA', PER: 'PE', PHL: 'PH', PNG: 'PG', POL: 'PL', PRI: 'PR', PRT: 'PT', PRY: 'PY', PSE: 'PS', PYF: 'FR', QAT: 'QA', REU: 'FR',
  ROU: 'RO', RUS: 'RU', RWA: 'RW', SAU: 'SA', SDN: 'SD', SEN: 'SN', SGP: 'SG', SGS: 'GS', SLE: 'SL', SLV: 'SV', SRB: 'RS', SSD: 'SS',
  STP: 'ST', SUR: 'SR', SVK: 'SK', SVN: 'SI', SWE: 'SE', SWZ: 'SZ', SXM: 'SX', SYC: 'SC', TCA: 'TC', TCD: 'TD', TGO: 'TG', THA: 'TH',
  TJK: 'TJ', TLS: 'TL', TON: 'TO', TTO: 'TT', TUN: 'TN', TUR: 'TR', TUV: 'TV', TWN: 'TW', TZA: 'TZ', UGA: 'UG', UKR: 'UA', URY: 'UY',
  USA: 'US', UZB: 'UZ', VCT: 'VC', VEN: 'VE', VGB: 'VG', VIR: 'VI', VNM: 'VN', VUT: 'VU', WSM: 'WS', XRK: 'XK', YEM: 'YE', ZAF: 'ZA',
  ZMB: 'ZM', ZWE: 'ZW',
}));
