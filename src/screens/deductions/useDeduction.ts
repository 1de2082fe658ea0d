import { useState } from 'react';
import { cancelSponsorship, loadPurpose, switchDeduction } from '../../domain/commitments/deductions';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { DeductionRecord } from '../../services/records/commitments';
import { questionOf, type Stage } from './deductions';

const idle: Stage = { name: 'idle' };

/** A deduction as the service last confirmed it, and what the donor is changing about it. */
export function useDeduction(deduction: DeductionRecord) {
  const dispatch = useAppDispatch();
  const [isActive, setActive] = useState(deduction.IsActive);
  const [stage, setStage] = useState<Stage>(idle);
  const purpose = useLoaded(() => dispatch(loadPurpose(deduction)));

  async function turn(turnsOn: boolean) {
    setStage({ name: 'sending', turnsOn });
    const { isDone, mayCancel } = await dispatch(switchDeduction(deduction, turnsOn));
    if (isDone) setActive(turnsOn);
    setStage(mayCancel ? { name: 'askingToCancel' } : idle);
  }
  async function cancel() {
    setStage({ name: 'cancelling' });
    await dispatch(cancelSponsorship(deduction));
    setStage(idle);
  }
  return {
    isActive,
    stage,
    purpose,
    ask: () => setStage({ name: 'asking', turnsOn: !isActive }),
    /** No, or nothing said: what was done before stands. */
    drop() {
      if (questionOf(stage)) setStage(idle);
    },
    accept() {
      if (stage.name === 'asking') void turn(stage.turnsOn);
      if (stage.name === 'askingToCancel') void cancel();
    },
  };
}
