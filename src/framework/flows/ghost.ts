import { Component } from '@angular/core';
import { flow } from './flow';

export const GHOST = 'obr-ghost';

/** A flow with an empty page. `restartCurrentFlow` passes through it, so that the router creates the page anew. */
export class GhostFlow extends flow({ flowName: GHOST, moduleName: GHOST, steps: ['index'] }) {}

@Component({ selector: 'tsr-ghost', template: '' })
export class GhostComponent {}
