declare module '*.woff2' {
  const file: number;
  export default file;
}
declare module '*.webp' {
  const file: number;
  export default file;
}
declare module '*.png' {
  const file: number;
  export default file;
}
declare module '*.svg' {
  const outline: string;
  export default outline;
}
