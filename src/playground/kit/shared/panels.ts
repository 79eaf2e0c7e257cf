/*
 * Collects the samples of the shared components as panels, each with a title, the component class
 * to show and the names of what it demonstrates. It holds no logic, only the list. All sample
 * components are imported statically, so whoever imports the list loads them all.
 */
import { type Panel } from '../../panel/panels';
import { AccountNameSamples } from './account-names';
import { ConfirmingSamples } from './confirming';
import { PageSamples } from './pages';
import { PickerSamples } from './pickers';
import { RowSamples } from './rows';
import { SectionSamples } from './sections';
import { SelectableSamples } from './selectable';
import { SelectSamples } from './selects';
import { SummarySamples } from './summary';
import { TileSamples } from './tiles';
import { TransferSamples } from './transfers';

/**
 * A new sample needs both its import and an entry here. The tag is text that names elements for
 * the reader and is not tied to the component class, so it has to be updated by hand after a
 * rename. It is not limited to selectors either: TransactionHistoryFilterForm and
 * BackdropNotificationService are named as well.
 */
export const sharedPanels: readonly Panel[] = [
  { title: 'Pages', example: PageSamples, tag: 'ravo-step-page, ravo-home-menu, both with ravo-header-options' },
  {
    title: 'Sections and amounts',
    example: SectionSamples,
    tag: 'ravo-generic-wrapper, ravo-generic-item, ravo-text-viewer, ravo-amount-item, ravo-daily-limit, ravo-icons-wrapper',
  },
  { title: 'Tiles', example: TileSamples, tag: 'ravo-beneficiaries-card, ravo-debit-card, ravo-push-device-card, ravo-square-checkbox' },
  { title: 'Lists to tick, history search', example: SelectableSamples, tag: 'ravo-selectable-wrapper, TransactionHistoryFilterForm' },
  { title: 'Transfers', example: TransferSamples, tag: 'ravo-transfer-to, ravo-transfer-amount, ravo-record-boxes' },
  {
    title: 'Confirming',
    example: ConfirmingSamples,
    tag: 'ravo-confirmation, or its parts: ravo-mfa, ravo-mfa-confirm, app-ivr-verification, ravo-terms-and-conditions',
  },
  { title: 'Summary', example: SummarySamples, tag: 'ravo-summary, ravo-activation-call' },
  { title: 'Pickers', example: PickerSamples, tag: 'ravo-account-picker, ravo-beneficiary-picker' },
  {
    title: 'Accounts, bills, banners',
    example: RowSamples,
    tag: 'ravo-select-account-card, ravo-bills-wrapper, ravo-no-results, BackdropNotificationService',
  },
  {
    title: 'Names and pictures',
    example: AccountNameSamples,
    tag: 'ravo-account-primary, ravo-account-update-nickname, ravo-file-input-async',
  },
  { title: 'Selects', example: SelectSamples, tag: 'ravo-select, ravo-select-hierarchical, ravo-multi-select' },
];
