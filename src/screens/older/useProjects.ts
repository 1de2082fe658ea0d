import { useEffect, useState } from 'react';
import { fetchMosques, fetchNonSponosored } from '../../domain/catalogue/catalogueLists';
import { fetchCountries, fetchSponsorshipCategory } from '../../domain/catalogue/lookUps';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { usePages } from '../../hooks/usePages';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { generalData } from '../../store/selectors';
import type { Choice } from '../../store/slices/categories';
import { byPrice, type OlderCategory, type OlderCause, type People, peopleQuery } from './olderCauses';

const SPONSORSHIPS = 3;
const none: readonly Choice[] = [];

const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** The causes of a category, and the fields by which the donor sorts and narrows them. */
export function useProjects(category: OlderCategory) {
  const { TypeId, SubTypeId, DonationTypeId, InternalCategory } = category;
  const dispatch = useAppDispatch();
  const kinds = useAppSelector(({ categories }) => categories.sponsorshipCategoryList) ?? none;
  const countries = useLoaded(() => dispatch(fetchCountries(undefined))).data as readonly Choice[] | undefined;
  const generalCountry = useAppSelector(state => generalData(state).GeneralCountryId);
  const isOfPeople = Number(TypeId) === SPONSORSHIPS;
  const [people, setPeople] = useState<People>({ kind: DonationTypeId });
  /** Nothing until the donor narrows the list. */
  const [asked, ask] = useState<People>();
  const [order, setOrder] = useState<Choice>();

  useEffect(() => void dispatch(fetchSponsorshipCategory()), [dispatch]);

  const list = usePages<OlderCause>(
    () => {
      const query = isOfPeople && asked && peopleQuery(asked, generalCountry);
      return query
        ? dispatch(fetchNonSponosored(...query))
        : dispatch(fetchMosques(null, TypeId, SubTypeId, DonationTypeId, InternalCategory, asked?.country ?? 0, 0, 0));
    },
    { identity: asked },
  );

  function narrow(choice: People) {
    const chosen = { ...people, ...choice };
    setPeople(chosen);
    if (!isOfPeople || peopleQuery(chosen, generalCountry)) ask(chosen);
  }
  const field = (label: string, name: keyof People, id: string, choices: readonly Choice[]) => ({
    label,
    choices,
    value: choices.find(row => isSame(row[id], people[name])),
    onChange: (row: Choice) => narrow({ [name]: Number(row[id]) }),
  });

  const texts = legacyStrings;
  const { male, female } = appStrings.componentsStrings;
  const orders: Choice[] = [{ value: texts.lessPrice }, { value: texts.highterPrice }];
  const genders: Choice[] = [
    { id: 0, value: texts.gender },
    { id: 2, value: male },
    { id: 3, value: female },
  ];
  const countryField = field(texts.country, 'country', 'CountryID', countries ?? none);
  const rows = order ? byPrice(list.rows, category, isSame(order.value, texts.lessPrice)) : list.rows;
  return {
    list: { ...list, rows },
    order: {
      label: texts.sortBy.trim(),
      choices: orders,
      value: orders.find(({ value }) => value === order?.value),
      onChange: setOrder,
    },
    filter: isOfPeople
      ? [
          field(texts.gender, 'gender', 'id', genders),
          field(texts.sponseredType, 'kind', 'CategoryId', kinds),
          countryField,
        ]
      : [countryField],
  };
}
