import { officialBlanks } from '../common/outside-sites';

/** Given by the build (`tools/build.mjs`): the kind of build, and settings that differ from the defaults below. */
declare const PWK_DEVELOPMENT_BUILD: boolean | undefined;
declare const PWK_HOST_SETTINGS: Partial<typeof defaults> | undefined;

const defaults = {
  /** 16 characters. A build can only read the data files of builds with the same key. */
  dataKey: 'PetitionWorksKey',

  /** Values that switch the matching environment variable on. Empty: nothing does. */
  helmetAccess: '',
  devToolsAccess: '',
  moduleAccess: '',

  /** Address of the page's local development server, for `--serve`. */
  developmentServer: 'http://localhost:4200/',

  /** Origins of the maker's CDN and static-file server, for the chat/help loader. Empty: no redirect. */
  cdn: '',
  staticServer: '',

  /** The maker's home page, behind "Learn More". Empty: there is no such entry. */
  homePage: '',

  /** Where the empty PDFs of the forms are published, each under its name, such as i-130.pdf. Empty: none are fetched. */
  blanks: officialBlanks,

  /** Folder of the update feed. Empty: no updates. Plain http counts only on this machine. */
  updateFeed: '',
  /** Ed25519 public key (PEM) with which every update must be signed. Empty: no updates. */
  updatePublicKey: '',
};

export const settings = {
  ...defaults,
  ...(typeof PWK_HOST_SETTINGS === 'undefined' ? {} : PWK_HOST_SETTINGS),
};

const development = typeof PWK_DEVELOPMENT_BUILD !== 'undefined' && PWK_DEVELOPMENT_BUILD;
export const buildFlags = { production: !development, development };
