import { Component } from '@angular/core';

@Component({ selector: 'app-root', template: '', host: { class: 'zui-page' } })
export class App {}
