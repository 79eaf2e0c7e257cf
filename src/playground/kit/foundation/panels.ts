/*
 * Lists the foundation samples as panels, importing their components directly, so that they load
 * together with the list.
 */
import { type Panel } from '../../panel/panels';
import { ButtonSamples } from './buttons';
import { CardSamples } from './cards';
import { DetailSamples } from './details';
import { FrameSamples } from './frame';
import { IconSamples } from './icons';
import { TextSamples } from './text';

/**
 * The kit page puts these ahead of the overlay panels in one group. `addressOf` turns "More
 * buttons" into `more-buttons`, whereas the route to the same component is `buttons`.
 */
export const foundationPanels: readonly Panel[] = [
  { title: 'Text', example: TextSamples, tag: 'zui-text' },
  { title: 'Icons', example: IconSamples, tag: 'zui-icon' },
  { title: 'More buttons', example: ButtonSamples, tag: 'zui-button, zui-card-button-list, zui-card-button' },
  { title: 'Frame', example: FrameSamples, tag: 'zui-shell-container, zui-mobile-header, zui-portal, zui-footer' },
  { title: 'Panels and rows', example: CardSamples, tag: 'zui-panel, zui-list-item, zui-note' },
  {
    title: 'Small things',
    example: DetailSamples,
    tag: 'zui-contextual-link, zui-avatar, zui-separator, zui-account-card, zui-action-layout, zui-form-layout, zui-row, zuiCol, zui-loading, zui-loader-full',
  },
];
