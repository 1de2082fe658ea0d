import { usePaymentChoice } from '../../components/cause/usePaymentChoice';
import type { DonationIcon } from '../../services/records/catalogue';
import { CataloguePage } from './CataloguePage';
import { privateProjects } from './catalogueKinds';
import { PickProjectHeading } from './MirelParts';
import { useCatalogue } from './useCatalogue';
import { useCatalogueVisits } from './useCatalogueVisits';

interface PrivateProjectsProps {
  title: string;
  category: DonationIcon;
  /** The donor picks a project for a new campaign that raises its cost. */
  fundraising?: boolean;
}

/** Projects that one donor funds alone, at once or by instalments. */
export default function PrivateProjects({ title, category, fundraising = false }: PrivateProjectsProps) {
  const catalogue = useCatalogue(privateProjects, { category, isFundraising: fundraising });
  const payment = usePaymentChoice();
  useCatalogueVisits(privateProjects, category);
  return (
    <CataloguePage
      title={fundraising ? '' : title}
      category={category}
      catalogue={catalogue}
      heading={fundraising && <PickProjectHeading />}
      isCreateMirelCampaign={fundraising}
      onChoosePayment={payment.ask}
    >
      {payment.sheet}
    </CataloguePage>
  );
}
