import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ValueComponent } from './value';

it.each([
  ['SA03 8000 0000 6080 1016 7519', 6],
  ['بسام - SA0380000000608010167519', 0],
])('shows all of "%s", with %i groups', (text, groups) => {
  const fixture = TestBed.createComponent(ValueComponent, { bindings: [inputBinding('text', () => text)] });
  fixture.detectChanges();
  const shown: HTMLElement = fixture.nativeElement;
  expect([shown.textContent.replace(/\s/g, ''), shown.querySelectorAll('.group').length]).toEqual([text.replace(/\s/g, ''), groups]);
});
