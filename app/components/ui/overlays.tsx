import type {ReactNode} from 'react';
import {KeyboardProvider} from '#/app/platform/keyboard';
import {Dialog} from './dialog';
import {OverlayHost} from './overlay';
import {ToastOverlay} from './toast';

/** Wraps the whole app, inside the store's provider, and draws sheets, viewers, dialogs and toasts over it. */
export const Overlays = ({children}: {children: ReactNode}) => (
  <KeyboardProvider>
    <OverlayHost top={<ToastOverlay />}>
      {children}
      <Dialog />
    </OverlayHost>
  </KeyboardProvider>
);
