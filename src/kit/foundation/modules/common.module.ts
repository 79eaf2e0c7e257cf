import { CommonModule } from '@angular/common';
import { NgModule } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiMobileHeaderModule } from '../mobile-header/mobile-header.module';

/** What nearly every screen uses: conditions and loops, translated texts, the header with its actions. */
@NgModule({ imports: [TranslatePipe], exports: [CommonModule, TranslatePipe, ZuiMobileHeaderModule] })
export class ZuiCommonModule {}
