import { Component } from '@angular/core';
import { FlowOutlet } from '@framework/flows/flow-outlet';

@Component({ selector: 'app-root', imports: [FlowOutlet], template: '<flow-outlet />', host: { class: 'zui-page' } })
export class App {}
