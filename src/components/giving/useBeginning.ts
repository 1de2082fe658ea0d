import { useAppSelector } from '../../hooks/store';
import { marketing } from '../../platform/marketing';

interface Beginning {
  name: string;
  category: string;
  isRecurrent?: boolean;
  /** The category alone, where nothing finer is known. */
  taxonomy?: string[];
}

/** Tells marketing what the donor begins to give. */
export function useBeginning() {
  const giver = useAppSelector(({ auth }) => auth.donorId || auth.tempDonorId);
  return ({ name, category, isRecurrent = false, taxonomy = [category] }: Beginning): void =>
    marketing.logEvent('donation_initiated', {
      user_id: String(giver),
      name,
      category_name: category,
      recurrent: isRecurrent,
      taxonomy,
    });
}
