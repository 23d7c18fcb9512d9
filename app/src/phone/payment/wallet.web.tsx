import { Pressable, StyleSheet, Text } from 'react-native';
import { phone } from '#app/phone/browser/phone';
import type { WalletButtonProps, WalletModule } from './wallet.types';

const NAME = '+ Wallet';

export const Wallet: WalletModule = {
  getConstants: () => ({ AddPassButtonHeight: 44, AddPassButtonWidth: 160 }),
  canAddPasses: async () => phone.settings.wallet !== 'cannotAdd',

  async addPasses(passes) {
    // Passes are tickets, so only their count is recorded.
    phone.record('wallet', 'addPasses', passes.length);
    if (phone.settings.wallet === 'failing') throw new Error('The wallet refused the passes');
    return phone.settings.wallet === 'addsAll' ? 'USER_ADDED_ALL' : 'USER_CANCELLED';
  },
};

export const WalletButton = ({ style, ...props }: WalletButtonProps) => (
  <Pressable role="button" {...props} style={[styles.button, style]}>
    <Text style={styles.label}>{NAME}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { borderRadius: 8, justifyContent: 'center', backgroundColor: 'black' },
  label: { textAlign: 'center', fontSize: 18, color: 'white' },
});
