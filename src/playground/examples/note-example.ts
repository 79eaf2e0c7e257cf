/*
 * Renders a static gallery of notes, grouped into sections under headings. The template walks the
 * sections, then the notes of each, and hands a note's fields to one zui-note with the same filler
 * description. The data is a module constant, so a new sample needs only a new entry there.
 */
import { Component } from '@angular/core';
import { ZuiNoteComponent } from '@kit/foundation/note/note';

interface Note {
  readonly state: string;
  /**
   * Also the track key of the inner loop, so it has to be unique within its section, while state
   * is only a caption.
   */
  readonly title: string;
  /**
   * Derived from the component's own type input, so a name it no longer accepts fails to compile
   * here. The custom note leaves it out and binds undefined.
   */
  readonly type?: ReturnType<ZuiNoteComponent['type']>;
  readonly icon?: string;
  /**
   * A class name bound to [class], not inline CSS.
   */
  readonly style?: string;
}

const sections: readonly { readonly title: string; readonly notes: readonly Note[] }[] = [
  {
    title: 'Default',
    notes: [
      { state: 'Success Primary', title: 'Success', type: 'hasSuccess', icon: 'check' },
      { state: 'Success Secondary', title: 'Success 2', type: 'hasSuccess', icon: 'checkCircle' },
      { state: 'Warning', title: 'Warning', type: 'hasWarning', icon: 'exclamationTriangle' },
      { state: 'Info', title: 'Info', type: 'hasInfo', icon: 'check' },
      { state: 'Disclaimer', title: 'Disclaimer', type: 'hasDisclaimer', icon: 'infoCircle' },
      { state: 'Error', title: 'Error', type: 'hasError', icon: 'exclamationTriangle' },
      { state: 'Default', title: 'Default', type: 'default', icon: 'infoCircle' },
      { state: 'Custom', title: 'Custom', icon: 'checkCircle', style: 'zui-note--custmon-default' },
    ],
  },
  {
    title: 'Without icon',
    notes: [
      { state: 'Success', title: 'No Icon Success', type: 'hasSuccess' },
      { state: 'Warning', title: 'No Icon Warning', type: 'hasWarning' },
    ],
  },
];

@Component({
  selector: 'ravo-app-note-example',
  imports: [ZuiNoteComponent],
  template: `
    @for (section of sections; track section.title) {
      <h2 class="p-title">{{ section.title }}</h2>
      @for (note of section.notes; track note.title) {
        <p class="p-state">{{ note.state }}</p>
        <zui-note
          description="Lorem ipsum dolor sit amet, consectetur adipiscing elit."
          [class]="note.style"
          [title]="note.title"
          [type]="note.type"
          [icon]="note.icon"
        />
      }
    }
  `,
})
export class NoteExampleComponent {
  protected readonly sections = sections;
}
