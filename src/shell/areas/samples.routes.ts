import { type Routes } from '@angular/router';
import { environment } from '../environment/environment';
import { TransfersFlowNames } from '../navigation/flow-names';
import { feature } from './feature-route';

/** Walks through sample data. The shipped build replaces this file, and so holds none of their code. */
export const sampleTransfers: Routes = environment.playground
  ? [
      feature(TransfersFlowNames.mobile, () =>
        import('@features/private/transfers/mobile/mobile.routes').then((m) => m.TransfersMobileModule),
      ),
    ]
  : [];
