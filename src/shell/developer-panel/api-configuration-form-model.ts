import { type ApiConfigurationService, type ApiEndpointConfiguration } from '@framework/core/config/api-configuration';
import { ZuiDropdownModel } from '@kit/forms/model/dropdown-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextareaFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { map, type Subscription, take } from 'rxjs';

/** The choice of a back end. Only the custom one's address can be typed. */
export class ApiConfigurationFormModel extends ZuiFormModel {
  readonly configuration: ZuiDropdownModel<ApiEndpointConfiguration, string>;
  readonly configurationApi = new ZuiTextFieldModel({
    label: 'API',
    disabled: true,
    validators: [ZuiValidators.required, ZuiValidators.noEmojis],
  });
  readonly errorMonitoringLog = new ZuiTextareaFieldModel({ label: 'Log' });
  readonly #choice: Subscription;

  constructor(private readonly service: ApiConfigurationService) {
    super();
    this.configuration = new ZuiDropdownModel<ApiEndpointConfiguration, string>({
      label: 'Configuration',
      data: service.configurations.valueNotNull$,
      valueGetter: ({ id }) => id,
      textGetter: ({ description }) => description,
      value$: service.currentConfiguration.valueNotNull$.pipe(map(({ id }) => id)),
    });
    this.init();
    service.currentConfiguration.valueNotNull$.pipe(take(1)).subscribe((current) => this.#fill(current));
    this.#choice = this.configuration.valueChange$.subscribe(() => this.#fill(this.chosen));
  }

  get chosen(): ApiEndpointConfiguration | undefined {
    return this.service.configurations.value?.find(({ id }) => id === this.configuration.value);
  }

  override dispose(): void {
    this.#choice.unsubscribe();
    super.dispose();
  }

  #fill(configuration: ApiEndpointConfiguration | undefined): void {
    if (!configuration) return;
    this.configurationApi.value = configuration.api;
    this.configurationApi.disabled = !!configuration.api;
  }
}
