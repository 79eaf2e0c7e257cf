/*
 * Lets code built on NgModules import the avatar component.
 */
import { NgModule } from '@angular/core';
import { ZuiAvatarComponent } from './avatar';

@NgModule({ imports: [ZuiAvatarComponent], exports: [ZuiAvatarComponent] })
export class ZuiAvatarModule {}
