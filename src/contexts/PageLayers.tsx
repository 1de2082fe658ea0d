import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useBackKey } from '../hooks/useBackKey';
import { clipped } from '../platform/clipped';
import { enterLayer, markPlace } from '../platform/focus';

interface PageLayerProps {
  /** What it is about, for those who don't see it come. */
  label: string;
  isOpen: boolean;
  /** The donor wants it closed, by a key. */
  onClose: () => void;
  children: ReactNode;
}

type Layers = Readonly<Record<string, PageLayerProps>>;

const ChangeLayers = createContext<(change: (layers: Layers) => Layers) => void>(() => {});

/** A page, and the layers over it. While one is open, neither the keyboard nor a screen reader gets to the page. */
export function PageLayers({ children }: { children: ReactNode }) {
  const [layers, changeLayers] = useState<Layers>({});
  return (
    <ChangeLayers value={changeLayers}>
      <Behind isCovered={Object.values(layers).some(({ isOpen }) => isOpen)}>{children}</Behind>
      {Object.entries(layers).map(([id, layer]) => (
        <DrawnLayer key={id} {...layer} />
      ))}
    </ChangeLayers>
  );
}

/** The page itself. It hears of a layer before that takes the keyboard. */
function Behind({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const comeBack = useRef(() => {});
  useLayoutEffect(() => {
    if (isCovered) comeBack.current = markPlace();
    else comeBack.current();
  }, [isCovered]);
  // Only browsers know `inert`.
  const hidden = { 'aria-hidden': isCovered, inert: isCovered };
  return (
    <View collapsable={false} style={styles.page} {...hidden}>
      {children}
    </View>
  );
}

function DrawnLayer({ label, isOpen, onClose, children }: PageLayerProps) {
  const layer = useRef<ViewInstance>(null);
  const close = useEffectEvent(onClose);
  useBackKey(isOpen, onClose);
  useEffect(() => {
    if (isOpen && layer.current) return enterLayer(layer.current, () => close());
  }, [isOpen]);
  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={label}
      aria-hidden={!isOpen}
      tabIndex={-1}
      pointerEvents="box-none"
      style={styles.layer}
    >
      {children}
    </View>
  );
}

/** Lies over its whole page, from wherever in it it stands, and stays with it when another page comes on top. */
export function PageLayer(layer: PageLayerProps) {
  const id = useId();
  const changeLayers = useContext(ChangeLayers);
  useLayoutEffect(() => changeLayers(layers => ({ ...layers, [id]: layer })));
  useLayoutEffect(() => () => changeLayers(({ [id]: _gone, ...others }) => others), [id, changeLayers]);
  return null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, ...clipped, outlineWidth: 0 },
});
