export { Wallet, WalletButton } from './wallet.web';
