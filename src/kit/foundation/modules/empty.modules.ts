import { NgModule } from '@angular/core';

// Families of which this app shows no component. Their modules can be imported and do nothing.

@NgModule()
export class ZuiHeadlineModule {}

@NgModule()
export class ZuiEmptyModule1 {}

@NgModule()
export class ZuiEmptyModule2 {}

@NgModule()
export class ZuiEmptyModule3 {}

@NgModule()
export class ZuiEmptyModule4 {}

@NgModule()
export class ZuiEmptyModule5 {}

@NgModule()
export class ZuiEmptyModule6 {}
