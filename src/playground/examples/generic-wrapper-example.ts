/*
 * Lets the reader try the inputs of the generic wrapper through an options form. Form and wrapper
 * share one `values` signal: the form writes it, the template reads it once into `now`, and the
 * wrapper's inputs take their parts. The wrapper also writes back when it is folded or opened,
 * which keeps the 'collapsed' option in step with it. That handler sets a new object, because a
 * signal given the same, changed object would not notify its readers.
 */
import { Component, signal } from '@angular/core';
import { GenericWrapperComponent, GenericWrapperTitleSize } from '@shared/display/generic-wrapper/generic-wrapper';
import { boxOptions, type BoxValues, boxValues } from './box-options';
import { type Option, OptionsFormComponent } from './options-form';

/**
 * Adds the wrapper's own inputs to those it shares with the box. A new input needs a member here,
 * a starting value in `values`, an entry in `options` and a binding in the template.
 */
interface Values extends BoxValues {
  readonly header: boolean;
  readonly title: string;
  readonly titleSize: GenericWrapperTitleSize;
  readonly titleMargin: ReturnType<GenericWrapperComponent['titleMargin']>;
  readonly action: string;
  readonly icon: string;
  readonly collapsible: boolean;
  readonly isCollapsed: boolean;
}

@Component({
  selector: 'ravo-app-ravo-generic-wrapper-example',
  imports: [GenericWrapperComponent, OptionsFormComponent],
  template: `
    <playground-options [options]="options" [(values)]="values" />
    @let now = values();
    <!-- Rebuilt for each name: an icon keeps its last drawing when a half-typed name is unknown. -->
    @for (icon of [now.icon]; track icon) {
      <ravo-generic-wrapper
        [header]="now.header"
        [title]="now.title"
        [titleSize]="now.titleSize"
        [titleMargin]="now.titleMargin"
        [action]="now.action"
        [type]="now.type"
        [padding]="now.padding"
        [margin]="now.margin"
        [icon]="icon"
        [collapsible]="now.collapsible"
        [isCollapsed]="now.isCollapsed"
        (isCollapsedChange)="values.set({ ...now, isCollapsed: $event })"
      >
        <div>Content</div>
      </ravo-generic-wrapper>
    }
  `,
})
export class GenericWrapperExampleComponent {
  /**
   * The title sizes come from the keys of the enum, so a new size appears without an edit here.
   */
  protected readonly options: readonly Option<Values>[] = [
    { name: 'header' },
    { name: 'title' },
    { name: 'titleSize', caption: 'title size', choices: Object.keys(GenericWrapperTitleSize) },
    { name: 'titleMargin', caption: 'title margin', choices: ['Default', 'None', 'Horizontal'] },
    { name: 'action' },
    ...boxOptions,
    { name: 'icon', caption: 'icon (Ex: chevronLeft)' },
    { name: 'collapsible' },
    { name: 'isCollapsed', caption: 'collapsed' },
  ];
  /**
   * The explicit `Values` type keeps 'default' within the allowed margins; inferred, `titleMargin`
   * would widen to a plain string.
   */
  protected readonly values = signal<Values>({
    ...boxValues,
    header: true,
    title: '',
    titleSize: GenericWrapperTitleSize.M,
    titleMargin: 'default',
    action: '',
    icon: '',
    collapsible: false,
    isCollapsed: false,
  });
}
