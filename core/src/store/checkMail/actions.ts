import { createAction } from '@reduxjs/toolkit';
import type { MailCheck } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type CheckMailRequest = { input: string; isClickedOut?: boolean };
export type CheckMailResult = MailCheck;

export const checkMail = createActionWithCallback<MailCheck>()(
  'mail/check',
  asPayload<CheckMailRequest>,
);
export const checkedMail = createResultAction<MailCheck>('mail/checked');
export const reset = createAction('mail/reset');
