import { type NativeModule, requireNativeView, requireOptionalNativeModule } from 'expo';
import type { ApplePayModule, ApplePayResponse } from './applePayModule.types';

type Events = {
  'RNApplePay:onuseraccept'(response: ApplePayResponse): void;
  'RNApplePay:onuserdismiss'(): void;
};
type RNApplePay = InstanceType<typeof NativeModule<Events>> &
  Omit<ApplePayModule, 'onAccept' | 'onDismiss' | 'Button'>;

// A build without this module cannot pay this way, and shows no button.
const native = requireOptionalNativeModule<RNApplePay>('RNApplePay');

function on<Name extends keyof Events>(name: Name, listener: Events[Name]) {
  const subscription = native?.addListener(name, listener);
  return () => subscription?.remove();
}

export const applePayModule: ApplePayModule = {
  canMakePayments: native?.canMakePayments ?? false,
  show: request => native?.show(request),
  complete: status => native?.complete(status),
  onAccept: listener => on('RNApplePay:onuseraccept', listener),
  onDismiss: listener => on('RNApplePay:onuserdismiss', listener),
  suppressNFCAutomaticPassPresentation: async () => native?.suppressNFCAutomaticPassPresentation(),
  enableNFCAutomaticPassPresentation: async () => native?.enableNFCAutomaticPassPresentation(),
  Button: native ? requireNativeView('RNApplePay', 'RNApplePayButton') : undefined,
};
