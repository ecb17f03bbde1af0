/** A "data:" address with the whole picture. */
declare module '*.jpg' {
  const address: string;
  export default address;
}
