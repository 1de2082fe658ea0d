/*
 * Lists the payments made for one project, a card for each receipt. The paged list comes ready
 * from useFollowUp and goes to ListPage as it is; this code only supplies the skeleton, the
 * message for an empty list and the card of a row.
 */
import { CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage } from '../../components/list/ListPage';
import { Money } from '../../components/Money';
import { Card } from '../../components/page/Card';
import { PictureMessage } from '../../components/page/PictureMessage';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { ProjectReceipt } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import type { FollowUp } from './useFollowUp';

/** What the donor has paid for the project. */
export const Receipts = ({ receipts }: Pick<FollowUp, 'receipts'>) => (
  <ListPage
    list={receipts}
    skeleton={<CardRowSkeletons height={96} />}
    empty={<PictureMessage drawing="emptyList" title={legacyStrings.noDonationsHistory} />}
    renderRow={receipt => <Receipt {...receipt} />}
  />
);

/**
 * The texts take all the width that is left, which pushes the amount to the end of the card. When
 * ReceiptNo is undefined, the card goes without that line.
 */
const Receipt = ({ PaymentTypeName, PaymentDate, ReceiptNo, AmountQR }: ProjectReceipt) => (
  <Card flexDirection="row" alignItems="center" gap="m" marginHorizontal="l" marginTop="m">
    <Box flex={1} gap="ss">
      <Text variant="title_3_SemiBold">{PaymentTypeName}</Text>
      <Text variant="bodyRegular" color="Muted">
        {PaymentDate}
      </Text>
      {ReceiptNo && <Text variant="bodyRegular">{`${appStrings.ownProjects.number} ${ReceiptNo}`}</Text>}
    </Box>
    <Money amount={AmountQR} variant="title_2_SemiBold" color="Primary" />
  </Card>
);
