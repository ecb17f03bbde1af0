/** What the main page sends to a preview window. All of it is plain data. */

export interface NameRecord {
  first: string | null;
  middle: string | null;
  last: string | null;
}

export interface FormBox {
  formName: string;
  /** From 1. */
  pageNum: number;
  boxID: number;
}

export interface BoxValue extends FormBox {
  /** `true` ticks a check box. */
  value: string | number | true;
}

export interface AdditionalInfoRecord {
  formName: string;
  /** Empty where the official form does not ask it: that is not to be filed. */
  pageNumber: number | '';
  partNumber: string;
  itemNumber: string;
  text: string[];
  /** The lines of `text`, joined by line feeds. */
  concat: string;
}

export interface FilledForms {
  sponsorName: NameRecord;
  alienName: NameRecord;
  sponsorAlienNumberC?: string;
  alienAlienNumberC?: string;
  /** When two values name the same box, the later one counts. */
  boxValues: BoxValue[];
  /** Left to the couple. */
  openBoxes?: FormBox[];
  overflowAdditionalInfos: AdditionalInfoRecord[];
}

export interface PrintPreviewRequest {
  formName: string;
  debugMode: boolean;
  mapping: FilledForms;
}

/** Whole dollars. */
export interface FilingFeeRecord {
  i130: number;
  i485: number;
  i131: number;
  i765: number;
}

export interface CoverLetterBundle {
  sponsorName: NameRecord;
  alienName: NameRecord;
  sponsorAlienNumberC: string | null;
  alienAlienNumberC: string | null;
  sponsorPhoneNumberC: string | null;
  alienPhoneNumberC: string | null;
  sponsorDateOfBirthC: string | null;
  alienDateOfBirthC: string | null;
  sponsorIsUsCitizen: boolean;
  doAlienENotification: boolean;
  doSponsorENotification: boolean;
  doTravelAuthorization: boolean;
  doWorkAuthorization: boolean;
  doPaperCheck: boolean;
  doG1450For130: boolean;
  doG1450For131: boolean;
  doG1450For485: boolean;
  doG1450For765: boolean;
  doG1650For130: boolean;
  doG1650For131: boolean;
  doG1650For485: boolean;
  doG1650For765: boolean;
  fees: FilingFeeRecord;
  i130Items: string[];
  i131Items: string[];
  i485Items: string[];
  i765Items: string[];
  i864Items: string[];
}

export interface CoverLetterRequest {
  formName: string;
  debugMode: boolean;
  contents: CoverLetterBundle;
}
