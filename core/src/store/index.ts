// The facade: all that screens may dispatch and read.
export { bindActionCreators } from '@reduxjs/toolkit';
export { initStore } from './initStore';
export { persistConfig } from './persistConfig';

export { APIAuth } from './APIAuth';
export { Locale } from './locale';
