import type {ReactNode} from 'react';
import {Dialog} from './dialog';
import {OverlayHost} from './overlay';
import {ToastOverlay} from './toast';

/**
 * Around the whole app, inside the store's provider: sheets and viewers open over it, the dialogs that a system lacks
 * are drawn, and toasts lie on top.
 */
export const Overlays = ({children}: {children: ReactNode}) => (
  <OverlayHost top={<ToastOverlay />}>
    {children}
    <Dialog />
  </OverlayHost>
);
