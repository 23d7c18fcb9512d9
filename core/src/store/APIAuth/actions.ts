import { createAction } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { createActionWithCallback, createResultAction } from '../actions';

export const login = createAction('auth/login');
export const logged = createResultAction<Token>('auth/logged');
/** For a client that takes the stored token and cannot renew it. Always calls back. */
export const renewIfExpired = createActionWithCallback()('auth/renewIfExpired');
export const logout = createAction('auth/logout');

/**
 * For any type of token. The slice that holds it drops it, or requests would fail until it expired.
 */
export const tokenRefused = createAction<Token>('auth/tokenRefused');
