import { createAction } from '@reduxjs/toolkit';
import type { CheckMailRequest } from '../../api/operations/data';
import type { CheckMailResult } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type { CheckMailRequest, CheckMailResult };

export const checkMail = createActionWithCallback<CheckMailResult>()(
  'mail/check',
  asPayload<CheckMailRequest>,
);
export const checkedMail = createResultAction<CheckMailResult>('mail/checked');
export const reset = createAction('mail/reset');
