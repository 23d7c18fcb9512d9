import { createAction } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { createResultAction } from '../actions';

export const login = createAction('auth/login');
export const logged = createResultAction<Token>('auth/logged');
export const logout = createAction('auth/logout');
