import { Component } from '@angular/core';

/** The empty panel over the layer that takes every tap. */
@Component({ selector: 'zui-loader-backdrop', template: '' })
export class ZuiLoaderBackdropComponent {}
