/*
 * Closes an instalment plan: the donor fills in the project form and sees the advance payment with
 * the agreed figures. The plan arrives ready-made as the props, and the donation, the header and
 * the rows under the total are each derived from it, so they describe the same plan.
 */
import { DonationPage } from '../../components/giving/DonationPage';
import { ProjectForm } from '../../components/giving/ProjectForm';
import { useDonation } from '../../components/giving/useDonation';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { agreedFigures, type InstalmentPlan, instalmentDonation } from '../../domain/giving/ways/instalmentDonation';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { trackScreen } from '../../platform/reports';
import { planRows, projectOf } from './instalmentProject';

/** The last page of a plan: what the project is called, and what is paid now. */
export default function InstalmentConfirmation(plan: InstalmentPlan) {
  // Closing goes one page back, to where the plan can still be changed.
  const { goBack } = useNavigation();
  // The form gets this same donation spread into it, so what is typed there belongs to what the
  // page gives.
  const donation = useDonation(instalmentDonation(plan));
  const { title, image } = projectOf(plan);
  // The recording's name carries a {language} placeholder, while analytics gets one name for all
  // languages.
  useScreenFocus(() => trackScreen({ recording: 'Custom_Installement_{language}', analytics: 'Custom_Installement' }));
  return (
    <DonationPage
      donation={donation}
      header={<HeaderWithPhoto title={title} image={image} onClose={goBack} />}
      total={{
        caption: appStrings.InstallemntStrings.AdvancePayment,
        details: planRows(agreedFigures(plan)),
        startsOpen: true,
      }}
    >
      <ProjectForm {...donation} />
    </DonationPage>
  );
}
