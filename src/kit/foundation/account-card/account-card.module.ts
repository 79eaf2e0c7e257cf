/*
 * Lets code built on NgModules import the account card.
 */
import { NgModule } from '@angular/core';
import { ZuiAccountCardComponent } from './account-card';

@NgModule({ imports: [ZuiAccountCardComponent], exports: [ZuiAccountCardComponent] })
export class ZuiAccountCardModule {}
