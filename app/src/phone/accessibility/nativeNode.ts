import type { Component } from 'react';
import { findNodeHandle } from 'react-native';

/** The native tag of a rendered element; null for anything else. */
export function nativeNodeOf(element: object) {
  try {
    return findNodeHandle(element as Component);
  } catch {
    return null;
  }
}
