/* What React Native moves outside of JavaScript (NativeAnimatedNodesManager): values, and the views that follow them. */

const FRAME = 1000 / 60;

/** A spring's way is not worked out: it takes as long as most, and goes straight. */
const straight = Array.from({ length: 20 }, (_, frame) => frame / 19);

interface Config {
  type: string;
  value: number;
  offset: number;
  input: [number, number];
  inputRange: number[];
  outputRange: (number | string)[];
  extrapolateLeft: string;
  extrapolateRight: string;
  transforms: { property: string; nodeTag?: number; value?: unknown }[];
  style: Record<string, number>;
  props: Record<string, number>;
}

interface Animation {
  iterations: number;
  frames?: number[];
  toValue: number;
}

interface Movement {
  id: number;
  from: number;
  to: number;
  frames: number[];
  start: number;
  end: number;
  tellEnd?: (result: object) => void;
}

interface Node extends Config {
  /** An interpolation reads this one. */
  source?: number;
  movement?: Movement;
  isHeard?: boolean;
}

interface EventMapping {
  nativeEventPath: string[];
  animatedValueTag: number;
}

const sums: Record<string, (one: number, other: number) => number> = {
  addition: (one, other) => one + other,
  subtraction: (one, other) => one - other,
  multiplication: (one, other) => one * other,
  division: (one, other) => one / other,
};

function interpolate(value: number, { inputRange, outputRange, ...beyond }: Config): number {
  const last = inputRange.length - 2;
  const found = inputRange.findIndex((_, index) => value < inputRange[index + 1]);
  const index = found < 0 ? last : Math.min(found, last);
  const [from, to] = [inputRange[index], inputRange[index + 1]];
  const [start, end] = [outputRange[index], outputRange[index + 1]].map(one => Number.parseFloat(`${one}`));
  const share = from === to ? Number(value > from) : (value - from) / (to - from);
  if (share < 0 && beyond.extrapolateLeft === 'clamp') return start;
  if (share > 1 && beyond.extrapolateRight === 'clamp') return end;
  return start + share * (end - start);
}

function valueNow({ value, movement }: Node): number {
  if (!movement) return value;
  const { from, to, frames, start, end } = movement;
  const now = Date.now();
  const frame = now < end ? Math.floor((now - start) / FRAME) % frames.length : frames.length - 1;
  return from + frames[frame] * (to - from);
}

interface Options {
  later(run: () => void, delay?: number): number;
  emit(event: string, data: unknown): void;
}

export function createMotion({ later, emit }: Options) {
  const nodes = new Map<number, Node>();
  /** By view, the node of its properties. */
  const moved = new Map<number, number>();
  /** By view and event, the values that follow it. */
  const followers = new Map<string, EventMapping[]>();
  const keyOf = (view: number, event: string) => view + event.replace(/^(on|top)/, '');

  function read(tag: number): unknown {
    const node = nodes.get(tag);
    if (!node) return undefined;
    const { type, input, source = 0, style, props, transforms } = node;
    const sum = sums[type];
    if (sum) return sum(...(input.map(read) as [number, number]));
    if (type === 'value') return valueNow(node) + node.offset;
    if (type === 'interpolation') return interpolate(read(source) as number, node);
    if (type === 'transform')
      return transforms.map(({ property, nodeTag, value }) => ({ [property]: nodeTag ? read(nodeTag) : value }));
    return Object.fromEntries(Object.entries(style ?? props ?? {}).map(([name, one]) => [name, read(one)]));
  }

  const tell = (tag: number, node: Node) =>
    node.isHeard && emit('onAnimatedValueUpdate', { tag, value: valueNow(node) });

  function stop(node: Node, finished: boolean) {
    const { movement } = node;
    if (!movement) return;
    node.value = valueNow(node);
    node.movement = undefined;
    movement.tellEnd?.({ finished, value: node.value, offset: node.offset });
  }

  function set(tag: number, value: number) {
    const node = nodes.get(tag);
    if (!node) return;
    stop(node, false);
    node.value = value;
    tell(tag, node);
  }

  function change(tag: number, values: (node: Node) => Partial<Node>) {
    const node = nodes.get(tag);
    if (node) Object.assign(node, values(node));
  }

  return {
    /** What moves a view at this moment, and how far. */
    lookOf(view: number): Record<string, unknown> {
      const { style, ...props } = (read(moved.get(view) ?? 0) ?? {}) as Record<string, object>;
      return { ...props, ...style };
    },
    /** Values follow what happens to a view. */
    follow(view: number, event: string, payload: object) {
      for (const { nativeEventPath, animatedValueTag } of followers.get(keyOf(view, event)) ?? []) {
        const value = nativeEventPath.reduce<unknown>(
          (found, name) => (found as Record<string, unknown>)?.[name],
          payload,
        );
        if (typeof value === 'number') set(animatedValueTag, value);
      }
    },
    /** React Native's module. */
    module: {
      // Without it animations come one by one.
      queueAndExecuteBatchedOperations: null,
      createAnimatedNode: (tag: number, config: Config) => void nodes.set(tag, { ...config }),
      dropAnimatedNode: (tag: number) => void nodes.delete(tag),
      connectAnimatedNodes: (source: number, tag: number) => change(tag, () => ({ source })),
      connectAnimatedNodeToView: (tag: number, view: number) => void moved.set(view, tag),
      disconnectAnimatedNodeFromView: (tag: number, view: number) => moved.get(view) === tag && moved.delete(view),
      setAnimatedNodeValue: set,
      setAnimatedNodeOffset: (tag: number, offset: number) => change(tag, () => ({ offset })),
      flattenAnimatedNodeOffset: (tag: number) =>
        change(tag, ({ value, offset }) => ({ value: value + offset, offset: 0 })),
      extractAnimatedNodeOffset: (tag: number) =>
        change(tag, ({ value, offset }) => ({ value: 0, offset: value + offset })),
      getValue: (tag: number, hear: (value: unknown) => void) => hear(read(tag)),
      startListeningToAnimatedNodeValue: (tag: number) => change(tag, () => ({ isHeard: true })),
      stopListeningToAnimatedNodeValue: (tag: number) => change(tag, () => ({ isHeard: false })),
      addAnimatedEventToView(view: number, event: string, mapping: EventMapping) {
        const key = keyOf(view, event);
        followers.set(key, [...(followers.get(key) ?? []), mapping]);
      },
      removeAnimatedEventFromView(view: number, event: string, tag: number) {
        const key = keyOf(view, event);
        followers.set(key, followers.get(key)?.filter(({ animatedValueTag }) => animatedValueTag !== tag) ?? []);
      },
      startAnimatingNode(id: number, tag: number, animation: Animation, tellEnd?: (result: object) => void) {
        const node = nodes.get(tag);
        if (!node) return;
        const { toValue: to, frames = straight, iterations } = animation;
        const start = Date.now();
        const end = iterations === -1 ? Number.POSITIVE_INFINITY : start + (frames.length - 1) * FRAME;
        const movement = { id, from: node.value, to, frames, start, end, tellEnd };
        const step = () => {
          if (node.movement !== movement) return;
          const left = end - Date.now();
          if (left <= 0) stop(node, true);
          tell(tag, node);
          if (left > 0 && (node.isHeard || left < Number.POSITIVE_INFINITY)) later(step, node.isHeard ? FRAME : left);
        };
        node.movement = movement;
        step();
      },
      stopAnimation(id: number) {
        for (const node of nodes.values()) if (node.movement?.id === id) stop(node, false);
      },
    },
  };
}

export type Motion = ReturnType<typeof createMotion>;
