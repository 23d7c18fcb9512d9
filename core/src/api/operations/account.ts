import type {
  CheckConnectResult,
  CreationPage,
  CustomerBookings,
  Token,
  UserAccount,
  Voucher,
} from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

export type BookingImport = { booking: string; email: string };
export type CheckConnectRequest = { email: string; recaptchaToken?: string };
export type PasswordUpdate = { email: string; currentPassword: string; password: string };
export type CardToSave = { encryptedData: string; paymentMethod: string };

export const accountOperations = ({ get, put, remove, read, send }: Requests) => ({
  getAccount: read<UserAccount>('/Crm/getAccount', shapes.account),
  crmGetBookings: read<CustomerBookings>('/Crm/getBookings', shapes.customerBookings),
  crmGetVouchers: read<Voucher[]>('/Crm/vouchers', shapes.vouchers),
  crmLinkBooking: send<BookingImport, CustomerBookings>(
    '/Crm/linkBooking',
    shapes.customerBookings,
  ),
  crmUpdatePassword: send<PasswordUpdate, UserAccount>('/Crm/updatePassword', shapes.account),
  crmConfirmNewPassword: send<{ securityCode: string }, UserAccount>(
    '/Crm/confirmNewPassword',
    shapes.account,
  ),
  newPassword: send<{ email: string }, void>('/Crm/newPassword', shapes.asSent),
  crmPaymentToken: send<CardToSave, { obfuscatedCardNumber: string }>(
    '/Crm/paymentToken',
    shapes.asSent,
  ),
  checkMailVarnConnectAPI: send<CheckConnectRequest, CheckConnectResult>(
    '/crm/checkConnect',
    shapes.asSent,
  ),

  updateAccount: (token: Token, body: UserAccount, language?: string) =>
    put<UserAccount>('/Crm/updateAccount', { token, language, body, shape: shapes.account }),

  deleteAccount: (token: Token) =>
    remove<object>('/Crm/deleteAccount', { token, shape: shapes.asSent }),

  getCreateConnectUrlAPI: (token: Token, state?: string, language?: string) =>
    get<CreationPage>('/Crm/getCreateConnectUrl', {
      token,
      language,
      query: { state: state || undefined },
      shape: shapes.asSent,
    }),
});
