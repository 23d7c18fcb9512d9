/** For `withConfig`: these properties shape the style, and never reach the view. */
export const ownProps = (...names: string[]) => ({
  shouldForwardProp: (name: string) => !names.includes(name),
});
