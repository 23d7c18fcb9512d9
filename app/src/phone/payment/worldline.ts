import { settings } from '@zenta/core';
import { requireOptionalNativeModule } from 'expo';
import { testToken } from './testToken';
import type { CardTokeniser } from './worldline.types';

// The provider hands its module to its merchants only. Without it, a phone can still buy from the
// development back end.
const withoutModule: CardTokeniser = {
  generatePaymentToken: async request =>
    settings.ENV === 'production' ? undefined : testToken(request),
};

export const Worldline = requireOptionalNativeModule<CardTokeniser>('Worldline') ?? withoutModule;
