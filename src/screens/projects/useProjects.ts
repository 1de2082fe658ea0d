import { useState } from 'react';
import { fetchDonorContributionProjects, fetchMyProjects } from '../../domain/commitments/projects';
import { useAppDispatch } from '../../hooks/store';
import { usePages } from '../../hooks/usePages';
import { allProjects, type ProjectQuery } from './projects';

const PAGE_SIZE = 20;

/** One of the donor's two lists of projects, and what it is narrowed by. */
export function useProjects(isPrivate: boolean) {
  const dispatch = useAppDispatch();
  const load = isPrivate ? fetchMyProjects : fetchDonorContributionProjects;
  const [asked, setAsked] = useState({ ...allProjects, turn: 0 });
  const { status, order, search } = asked;
  const list = usePages(page => dispatch(load(page + 1, status, order, search)).then(reply => reply?.Data), {
    identity: JSON.stringify(asked),
    pageSize: PAGE_SIZE,
    ages: true,
  });
  /** The same question asked again is a new one: the list begins anew. */
  const ask = (query: ProjectQuery) => setAsked(({ turn }) => ({ ...query, turn: turn + 1 }));
  return { isPrivate, list, status, ask };
}

export type Projects = ReturnType<typeof useProjects>;
