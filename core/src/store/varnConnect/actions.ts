import type { CheckConnectRequest } from '../../api/operations/account';
import type { CheckConnectResult, CreationPage } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type { CheckConnectRequest, CheckConnectResult, CreationPage };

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
