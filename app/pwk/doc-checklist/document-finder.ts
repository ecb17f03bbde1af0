import { statePages } from '../../common/outside-pages';

const documentFinderPageOf = (country: string) => statePages.documentFinder.replace('.html', `/${country}.html`);

/** Straight to the countries that most couples look for, by the names that their pages bear. */
export const documentFinderPages = {
  China: documentFinderPageOf('China'),
  Mexico: documentFinderPageOf('Mexico'),
  'Dominican Republic': documentFinderPageOf('DominicanRepublic'),
  Philippines: documentFinderPageOf('Philippines'),
  India: documentFinderPageOf('India'),
  Vietnam: documentFinderPageOf('VietNam'),
};
