import { Component } from '@angular/core';
import { flow } from './flow';

export const GHOST = 'obr-ghost';

/** A flow with an empty page. Another one that passes through it gets a new page. */
export class GhostFlow extends flow({ flowName: GHOST, moduleName: GHOST, steps: ['index'] }) {}

@Component({ selector: 'tsr-ghost', template: '' })
export class GhostComponent {}
