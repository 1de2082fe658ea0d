import { useNavigation } from '../../../hooks/useNavigation';
import { useScreenVisit } from '../../../hooks/useScreenVisit';
import { StepFrame, StepPage } from './StepPage';

type Route = 'siriOnboardStep3' | 'siriOnboardStep4';

/** A step of the guide as a page of its own, which leads to the next. */
const singleStep = (at: number, next?: Route) => () => {
  const { navigate } = useNavigation();
  useScreenVisit(`siriOnboardingScreen${at + 1}`);
  return (
    <StepFrame at={at} onNext={() => next && navigate(next)}>
      <StepPage at={at} isEnglish={false} />
    </StepFrame>
  );
};

export const Second = singleStep(1, 'siriOnboardStep3');
export const Third = singleStep(2, 'siriOnboardStep4');
export const Fourth = singleStep(3);
