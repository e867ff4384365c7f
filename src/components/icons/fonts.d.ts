/** The bundler makes a number of a font, by which the phone finds the file. */
declare module '*.ttf' {
  const font: number;
  export default font;
}
