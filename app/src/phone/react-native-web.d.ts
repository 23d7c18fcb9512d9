declare module 'react-native-web' {
  /** An element of the page that takes React Native's styles and accessibility properties. */
  export function unstable_createElement(tag: string, props: object): import('react').ReactElement;
}
