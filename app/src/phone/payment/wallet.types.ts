import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

export type WalletModule = {
  getConstants(): { AddPassButtonHeight: number; AddPassButtonWidth: number };
  canAddPasses(): Promise<boolean>;
  /** Resolves with "USER_ADDED_ALL" when the traveller has added every pass. */
  addPasses(passes: string[]): Promise<string>;
};

export type WalletButtonProps = ViewProps & { onPress(): void };

export type WalletButtonView = ComponentType<WalletButtonProps>;
