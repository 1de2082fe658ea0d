declare module 'world-atlas/countries-50m.json' {
  const world: import('./outlines').Topology;
  export default world;
}
