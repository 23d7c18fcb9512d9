import { createAction } from '@reduxjs/toolkit';
import type { CardCheckRequest } from '../../api/operations/data';
import type { CardCheck, Token } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type { CardCheck, CardCheckRequest };

export const login = createAction('card/login');
export const logged = createResultAction<Token>('card/logged');

export const checkCard = createActionWithCallback<CardCheck>()(
  'card/check',
  asPayload<CardCheckRequest>,
);
export const checkedCard = createResultAction<CardCheck>('card/checked');
