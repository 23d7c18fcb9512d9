import { requireNativeView, requireOptionalNativeModule } from 'expo';
import type { WalletButtonView, WalletModule } from './wallet.types';

const native = requireOptionalNativeModule<WalletModule>('Wallet');

// A build without the module cannot add passes, and shows no button.
export const Wallet: WalletModule = native ?? {
  getConstants: () => ({ AddPassButtonHeight: 0, AddPassButtonWidth: 0 }),
  canAddPasses: async () => false,
  addPasses: () => Promise.reject(new Error('This build has no wallet module')),
};

export const WalletButton: WalletButtonView = native
  ? requireNativeView('Wallet', 'WalletButton')
  : () => null;
