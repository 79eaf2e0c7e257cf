/*
 * Holds two linked dropdowns, where the biller chosen decides which services are on offer. offer
 * takes in a configuration and restores an earlier request, and the getters look the chosen codes
 * up in that same configuration. A new biller reaches #offerServices through the tap in changed$,
 * so the services follow the biller only while someone is subscribed to changed$.
 */
import { type Biller, type MOIApplicationConfig, type Service } from '@domains/bills/models/moi';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { worded } from '@shared/fields/field-texts';
import { merge, tap } from 'rxjs';
import { type ServiceRequest, servicesOf } from '../service-request';

const choosing = <T>(label: TextKey, valueGetter: (choice: T) => string | undefined, name: (choice: T) => string | undefined) =>
  new ZuiAutocompleteModel<T, string | undefined>({
    ...worded({ label, emptyText: 'common.please_select' }),
    valueGetter,
    textGetter: (choice) => name(choice) ?? '',
    validators: [ZuiValidators.required],
  });

/** A biller and one of its services. Payments and refunds each have their own, which stays while the other is on show. */
export class ServiceChoice {
  constructor(source: Asked) {
    this.billerField.source = source;
  }

  readonly billerField = choosing<Biller>(
    'private.sadad.government_payments.biller',
    ({ code }) => code,
    ({ fullName }) => fullName,
  );
  readonly serviceField = choosing<Service>(
    'private.sadad.government_payments.service',
    ({ serviceCode }) => serviceCode,
    ({ name }) => name,
  );
  /** The customer has chosen another biller or service, or emptied one. */
  readonly changed$ = merge(this.billerField.valueChange$.pipe(tap(() => this.#offerServices())), this.serviceField.valueChange$);

  #config?: MOIApplicationConfig;

  get config(): MOIApplicationConfig | undefined {
    return this.#config;
  }

  get biller(): Biller | undefined {
    return this.billerField.findSelected(this.#config?.billers);
  }

  get service(): Service | undefined {
    return this.serviceField.findSelected(servicesOf(this.biller));
  }

  /** Chooses what the request names, or else the first of each. */
  offer(config: MOIApplicationConfig, held: ServiceRequest): void {
    // #config is set before the fields, because #offerServices reads biller, and that getter
    // searches #config.
    const { billers = [] } = (this.#config = config);
    // Matched by billerId, while the field's value is the biller's code, so the held id can't go
    // into the field directly.
    const before = billers.find(({ billerId }) => billerId === held.billerId);
    this.billerField.setData(billers);
    this.billerField.setValueNoEmit((before ?? billers[0])?.code);
    // If the held biller is gone, no service is wanted either, even where the new biller has one
    // with the same code.
    this.#offerServices(before && held.serviceCode);
  }

  #offerServices(wanted?: string): void {
    const services = servicesOf(this.biller);
    this.serviceField.setData(services);
    // With services A and B, wanted B gives B and wanted C gives A. An empty list leaves
    // undefined.
    this.serviceField.setValueNoEmit((services.find(({ serviceCode }) => serviceCode === wanted) ?? services[0])?.serviceCode);
  }
}
