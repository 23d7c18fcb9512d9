import { Pressable, StyleSheet, Text } from 'react-native';
import { phone } from '#app/phone/browser/phone';
import { fireAndForget } from '#app/phone/fireAndForget';
import { isIOS } from '#app/phone/platform';
import type { ApplePayButtonProps, ApplePayModule, ApplePayRequest } from './applePayModule.types';

const NAME = 'Apple Pay';

async function openSheet(request: ApplePayRequest) {
  const { showApplePaySheet } = await import('#app/phone/browser/sheets');
  showApplePaySheet(request);
}

export const applePayModule: ApplePayModule = {
  canMakePayments: true,

  show(request) {
    phone.record('applePay', 'show', request);
    fireAndForget(() => openSheet(request), 'The payment sheet could not be shown');
  },

  complete(status) {
    phone.record('applePay', 'complete', status);
    phone.fire('applePayDismiss');
  },

  onAccept: listener => phone.on('applePayAccept', listener),
  onDismiss: listener => phone.on('applePayDismiss', listener),

  suppressNFCAutomaticPassPresentation: async () =>
    phone.record('applePay', 'suppressNFCAutomaticPassPresentation'),
  enableNFCAutomaticPassPresentation: async () =>
    phone.record('applePay', 'enableNFCAutomaticPassPresentation'),

  Button: isIOS ? Button : undefined,
};

function Button({ style, ...props }: ApplePayButtonProps) {
  return (
    <Pressable role="button" {...props} style={[styles.button, style]}>
      <Text style={styles.label}>{NAME}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, borderRadius: 22, justifyContent: 'center', backgroundColor: 'black' },
  label: { paddingHorizontal: 24, textAlign: 'center', fontSize: 18, color: 'white' },
});
