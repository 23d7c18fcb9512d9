import { createAction } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { createResultAction } from '../actions';

export const login = createAction('auth/login');
export const logged = createResultAction<Token>('auth/logged');
export const logout = createAction('auth/logout');

/** Of any kind. The slice that holds it forgets it: kept, it would fail until it ran out. */
export const tokenRefused = createAction<Token>('auth/tokenRefused');
