/*
 * Lists the devices from the facade, each with its own remove action, and offers one button that
 * removes them all. Building the page starts the load, and the list then arrives through the
 * devices stream; while there is no list, or an empty one, the no-results block stands in for the
 * button. A removal is started in the facade, and the flow then moves on to confirm.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RegisteredDevicesFacade } from '@domains/identity/facades/registered-devices-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { RemovableComponent } from '@shared/settings/removable';
import { deviceRows } from '../device-boxes';

/** The phones that may sign in. */
@Component({
  selector: 'ravo-registered-devices-mains-view',
  imports: [
    NoResultsComponent,
    PageFootComponent,
    RemovableComponent,
    StepPageComponent,
    TextViewerComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.registered_devices.title">
      @for (device of devices(); track device.uuid) {
        <ravo-removable [name]="device.nameDevice" (remove)="remove(device.uuid)">
          @for (row of rowsOf(device); track $index) {
            <ravo-text-viewer [label]="row[0] | translate" [value]="row[1]" />
          }
        </ravo-removable>
      }
      @if (devices()?.length) {
        <ravo-page-foot>
          <zui-button
            id="proceed"
            type="full"
            typeStyle="tertiary"
            [text]="'private.settings.registered_devices.deactivate_all' | translate"
            (execute)="remove('all')"
          />
        </ravo-page-foot>
      } @else {
        <ravo-no-results [of]="source" />
      }
    </ravo-step-page>
  `,
})
export class RegisteredDevicesMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #devices = inject(RegisteredDevicesFacade);

  /**
   * Goes whole to the no-results block, while the signal below gives the template the list to loop
   * over.
   */
  protected readonly source = this.#devices.devices;
  /**
   * Undefined until the stream emits, hence the optional chaining on its length in the template.
   */
  protected readonly devices = toSignal(this.#devices.devices$);
  protected readonly rowsOf = deviceRows;

  constructor() {
    // Each new instance of the page asks for the list again, so a return from a later step does
    // not rely on the earlier load.
    this.#devices.loadDevices();
  }

  /**
   * Takes the uuid of one device, or the word 'all' from the button at the foot, and passes it on
   * unchanged.
   */
  protected remove(wanted = ''): void {
    // The confirm event waits for the start of the removal, because the confirm page reads the
    // transaction just once, as it is built.
    this.#activeFlow.sendEventAfter(this.#devices.startUnregistration(wanted), { name: 'confirm' });
  }
}
