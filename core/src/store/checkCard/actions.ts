import { createAction } from '@reduxjs/toolkit';
import type { Token } from '../../api/records';
import { asPayload, createActionWithCallback, createResultAction } from '../actions';

export type CardCheck = { result: boolean };

export const login = createAction('card/login');
export const logged = createResultAction<Token>('card/logged');

export const checkCard = createActionWithCallback<CardCheck>()(
  'card/check',
  asPayload<{ identity: string }>,
);
export const checkedCard = createResultAction<CardCheck>('card/checked');
