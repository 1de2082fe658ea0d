/** A view that React Native has the phone draw. */
export interface View {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each native view has props of its own
  props: Record<string, any>;
  children: View[];
  /** React's own name for it. */
  handle: object;
}
