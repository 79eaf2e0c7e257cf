/*
 * Lists the form samples as panels, each with a title, the component to show and the tags it
 * demonstrates. The components are imported directly, so whoever loads this list loads them all,
 * unlike the routes, which fetch them on demand.
 */
import { type Panel } from '../../panel/panels';
import { AmountSamples } from './amounts';
import { CalendarSamples } from './calendars';
import { ChoiceSamples } from './choices';
import { CodeSamples } from './codes';
import { DateSamples } from './dates';
import { FileAndDropdownSamples } from './files-and-dropdowns';
import { ListFieldSamples } from './lists';
import { TextFieldSamples } from './text-fields';

/**
 * The array order is the order handed to the panels component. Titles double as addresses:
 * `addressOf` in the kit page turns "List fields" into `list-fields`, so rewording a title changes
 * the link that opens it.
 */
export const formPanels: readonly Panel[] = [
  { title: 'Text fields', example: TextFieldSamples, tag: 'zui-text-field, zui-password-field, zui-textarea-field' },
  { title: 'Amounts', example: AmountSamples, tag: 'zui-number-field, zui-number-range-field' },
  { title: 'Codes', example: CodeSamples, tag: 'zui-pin-code-field' },
  { title: 'Choices', example: ChoiceSamples, tag: 'zui-radio-toggle-field, zui-radio-field, zui-checkbox-field' },
  { title: 'Files and dropdowns', example: FileAndDropdownSamples, tag: 'zui-file-upload-field, zui-dropdown-field' },
  {
    title: 'List fields',
    example: ListFieldSamples,
    tag: 'zui-autocomplete-select-field, zui-autocomplete-select-field-selector',
  },
  {
    title: 'Dates',
    example: DateSamples,
    tag: 'inputType="iOS": zui-datepicker-field, zui-datepicker-range-field, zui-monthpicker, zui-timepicker-field',
  },
  { title: 'Calendars', example: CalendarSamples, tag: 'zui-datepicker-field, zui-datepicker-range-field, zui-monthpicker, zui-calendar' },
];
