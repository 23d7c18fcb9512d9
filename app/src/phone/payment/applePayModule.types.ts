import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

export type ApplePayRequest = {
  merchantIdentifier: string;
  supportedNetworks: string[];
  label: string;
  countryCode: string;
  currencyCode: string;
  /** With two decimals: "49.90". */
  total: string;
};

export type ApplePayResponse = {
  ephemeralPublicKey: string;
  paymentNetwork: string;
  tokenID: string;
};

export type ApplePayButtonProps = ViewProps & { onPress?(): void };

export type ApplePayModule = {
  canMakePayments: boolean;
  show(request: ApplePayRequest): void;
  /** Closes the sheet with the outcome of the payment. */
  complete(status: 'success' | 'failure'): void;
  onAccept(listener: (response: ApplePayResponse) => void): () => void;
  /** The sheet has closed, with a payment or without. */
  onDismiss(listener: () => void): () => void;
  suppressNFCAutomaticPassPresentation(): Promise<void>;
  enableNFCAutomaticPassPresentation(): Promise<void>;
  /** Missing where the device has no such view. */
  Button?: ComponentType<ApplePayButtonProps>;
};
