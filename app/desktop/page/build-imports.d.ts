/** The host's build gives the host its page scripts, and these their styles, as text. */
declare module '*.css' {
  const text: string;
  export default text;
}
declare module '*?script' {
  /** Defines `script`, the module's exports. */
  const text: string;
  export default text;
}
