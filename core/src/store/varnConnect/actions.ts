import type { CheckConnectResult } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type { CheckConnectResult };
export type CheckConnectRequest = { email: string; recaptchaToken?: string };
export type CreationPage = { createConnectUrl: string };

export const checkMailVarnConnect = createActionWithCallback<CheckConnectResult>()(
  'varn-connect/mailCheck',
  asPayload<CheckConnectRequest>,
);
export const checkedMailVarnConnect = createResultAction<CheckConnectResult>(
  'varn-connect/mailChecked',
);

export const getCreateConnectUrl = createActionWithCallback<CreationPage>()(
  'varn-connect/getCreateConnectUrl',
);
export const createdConnectUrl = createResultAction<CreationPage>('varn-connect/createdConnectUrl');
