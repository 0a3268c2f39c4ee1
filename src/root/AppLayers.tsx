import type { ReactNode } from 'react';
import { ActionSheetProvider } from '#/components/ActionSheet';
import { ClosedDialogGuard } from '#/components/DoubleTapGuard';
import { Portal } from '#/components/Portal';
import { Behind } from '#/platform/Behind';

/** From the bottom: the screens, their dialogs, the action sheet. A dialog from outside lies above all of them. */
export const AppLayers = ({ children }: { children: ReactNode }) => (
  <Portal.Host>
    <ActionSheetProvider>
      <Portal.Host>
        <Behind>{children}</Behind>
      </Portal.Host>
    </ActionSheetProvider>
    <ClosedDialogGuard />
  </Portal.Host>
);
