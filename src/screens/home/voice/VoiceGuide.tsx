/*
 * Shows the steps of the voice guide side by side in a paging scroller, with one frame around
 * them. The scroll offset is the source for everything else: `follow` turns it into a page
 * position, which drives both the animation of the pages and the index that the frame shows. The
 * button only scrolls, and the index changes when the scroll events come back.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  useWindowDimensions,
} from 'react-native';
import { rowOffset } from '../../../components/list/rowOffset';
import { prefersStillness } from '../../../components/motion/motion';
import { SideScroll } from '../../../components/SideScroll';
import { useScreenVisit } from '../../../hooks/useScreenVisit';
import { StepFrame, StepPage } from './StepPage';
import { steps } from './steps';

/** How to give by voice, page by page. `siriLang` is the language that the phone's assistant listens for. */
export default function VoiceGuide({ siriLang }: { siriLang?: string }) {
  const scroller = useRef<ScrollViewInstance>(null);
  // Made once by the initializer and kept, so each page's interpolation stays tied to the same
  // value across renders.
  const [position] = useState(() => new Animated.Value(0));
  const [at, setAt] = useState(0);
  const { width } = useWindowDimensions();
  const reach = (steps.length - 1) * width;
  useScreenVisit('siriOnboard');

  // Sets the fractional position for the animation and the rounded one for the frame: halfway
  // between the first two pages `place` is 0.5 and the index becomes 1. Most events repeat the
  // same index, and React then has nothing new to show.
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = rowOffset(nativeEvent.contentOffset.x, reach) / width;
    position.setValue(place);
    setAt(Math.round(place));
  }
  // Uses the same `reach` as `follow`, so offsets are read and written by one convention.
  const showNext = () =>
    scroller.current?.scrollTo({ x: rowOffset((at + 1) * width, reach), animated: !prefersStillness() });
  return (
    <StepFrame at={at} onNext={showNext}>
      <SideScroll
        ref={scroller}
        tabIndex={0}
        pagingEnabled
        scrollEventThrottle={16}
        onScroll={follow}
        contentContainerStyle={{ height: '100%' }}
      >
        {steps.map(({ title }, page) => (
          <StepPage
            key={title}
            at={page}
            isEnglish={siriLang === 'en'}
            nearness={position.interpolate({
              inputRange: [page - 1, page, page + 1],
              outputRange: [0, 1, 0],
              extrapolate: 'clamp',
            })}
          />
        ))}
      </SideScroll>
    </StepFrame>
  );
}
