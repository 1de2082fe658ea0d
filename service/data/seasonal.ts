import { type Both, fill } from '../language.ts';
import { type Fund, seasonalPieces } from './causes.ts';
import { countryOf, fieldCountries } from './countries.ts';

export const IFTAR = 61001;
export const SACRIFICE = 61003;

/** What a piece costs in a country; far and dear countries cost more. */
const piecePrice = (piece: Fund, countryId: number) =>
  Math.round(((piece.price ?? 0) * (0.8 + (countryId % 7) * 0.1)) / 5) * 5;

/** A seasonal account in one country, such as an iftar meal in Yemen. */
export function seasonalPiece(
  accountId: number,
  countryId: number,
): { title: Both; scene: Fund['scene']; price: number } | undefined {
  const piece = seasonalPieces.find(entry => entry.accountId === accountId);
  return (
    piece && {
      title: fill(piece.title, { country: countryOf(countryId).name }),
      scene: piece.scene,
      price: piecePrice(piece, countryId),
    }
  );
}

export const piecesByCountry = (accountId: number) =>
  fieldCountries.slice(0, 18).map(country => ({ country, price: seasonalPiece(accountId, country.id)?.price ?? 0 }));
