/*
 * Pairs each overlay sample with a title and the names of the elements or services it shows. The
 * components are imported statically, so loading this list loads all five, unlike the lazy routes
 * of the same folder.
 */
import { type Panel } from '../../panel/panels';
import { CarouselSamples } from './carousel';
import { ListSamples } from './lists';
import { OverlaySamples } from './overlays';
import { SideMenuSamples } from './side-menu';
import { StepSamples } from './steps';

export const overlayPanels: readonly Panel[] = [
  { title: 'Overlays', example: OverlaySamples, tag: 'ZuiHubService, ZuiModalService, ZuiNotificationService' },
  { title: 'Lists', example: ListSamples, tag: 'zui-list, zui-list-item' },
  { title: 'Tabs and steps', example: StepSamples, tag: 'zui-tab-control, zui-tab-item, zui-stepper, zui-progress-circle' },
  { title: 'Side menu', example: SideMenuSamples, tag: 'zui-side-menu' },
  { title: 'Carousel', example: CarouselSamples, tag: 'zui-carousel, *zuiCarouselItem' },
];
