import { type MobileOperator, type SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type OptionDTO } from '@domains/bills/models/option-dto';

interface Operator {
  readonly billerCode: string;
  /** Loads the only amounts that it takes. With the others they are typed. */
  readonly amounts?: 'loadMobilityAmounts' | 'loadMobilityLebaraAmounts';
}

/** In the order in which they are offered. */
export const OPERATORS: Readonly<Record<MobileOperator, Operator>> = {
  SAWA: { billerCode: '001', amounts: 'loadMobilityAmounts' },
  MOBILY: { billerCode: '005' },
  ZAIN: { billerCode: '044' },
  VIRGIN: { billerCode: '151' },
  LEBARA: { billerCode: '184', amounts: 'loadMobilityLebaraAmounts' },
};

/** How a number can be registered with the chosen operator. SAWA usually has no such choice; the others need one, even if they offer none. */
export const paymentTypesOf = ({ mobilityType, billerInfoDto }: SadadFacade): readonly OptionDTO[] | undefined =>
  billerInfoDto?.paymentTypeList ?? (mobilityType === 'SAWA' ? undefined : []);
