/*
 * Provides the help for questions about an applicant's last entry into the United States: the
 * passport and visa used, the I-94 record and the way the officer let the person in. Links and
 * citations that several entries need are built first as constants, then the templates of the
 * exported object take them in while the module loads. Sample documents come in through picture,
 * which returns a complete paragraph with an image. Such a call therefore stands between the other
 * paragraphs and not inside one, because in HTML a new paragraph closes the one still open.
 */
import { otherPages, uscisPages } from '../../../../common/outside-pages';
import { stateDepartmentVisaSite } from '../../../../common/outside-sites';
import { link, ownSuggestion, source, uscisForm } from '../../../../common/sources';
import { askLawyer, picture, type HelpEntry } from './help-entry';

/**
 * The bare page, kept apart from its link because it is linked under two wordings: “I-94 website”
 * in the running text of findI94, and the longer official name in the citation below. It has to
 * come first, since the next constant reads it at once.
 */
const i94Website = otherPages.i94;
/**
 * Citation shared by the four entries about the I-94: findI94, i94RecordNum, i94Expiration and
 * i94AdmissionClass. findI94 and i94AdmissionClass pass ownSuggestion along with it because they
 * also give advice, such as choosing the closest line when a code isn't in the list. The other two
 * rest on this citation alone.
 */
const sourceI94Website = link(i94Website, 'U.S. Customs and Border Protection, I-94 website');
/**
 * Citation shared by inspectionAtEntry, admission and parole, which explain three related terms
 * from the same chapter. In all three the askLawyer paragraph comes before the source note, so the
 * note stays at the end of the text. Point this constant elsewhere only if the new page covers all
 * three terms.
 */
const admissionOrParole = link(uscisPages.admissionOrParole, 'USCIS Policy Manual, Volume 7, Part B, Chapter 2');

/**
 * picture puts assets/ in front of the file name, so 'i94-annotations/i94-number.jpg' is loaded
 * from assets/i94-annotations/i94-number.jpg; names here must not repeat that folder. It also
 * places the description unescaped between straight double quotes in the alt attribute. That is
 * why descriptions such as the one with “Admit Until Date” use curly quotes: a straight one would
 * end the attribute early. In findI94 the case matters: after a mere extension the reader takes
 * the date from the newer I-94, but after a change of status this part wants the I-94 of the last
 * arrival.
 */
export const lastArrival = {
  expiredPassport: {
    title: null,
    body: `
      <p>Give the passport or travel document that the applicant showed on the last arrival, even if it has expired since
        or been replaced.</p>
      ${source(uscisForm('I-485 alien_passport_expiration_date'))}`,
  },

  passportCountryOfIssuance: {
    title: null,
    body: `
      <p>Enter the country whose government issued the passport. A passport renewed at a consulate abroad still comes from
        the applicant’s own country.</p>
      ${source(uscisForm('I-485 alien_passport_country'))}`,
  },

  visaNum: {
    title: 'Visa Number',
    body: `
      <p>The visa number is printed in red at the lower right of the visa in the applicant’s passport. It has eight
        characters.</p>
      <p>Don’t mix it up with the longer “Control Number” at the top right.</p>
      <p>Did the applicant come without a visa, for example with an ESTA (the online permission for short visits)? Then
        leave this field empty.</p>
      ${picture('visa-annotations/visa-number.jpg', 'A sample visa. The visa number is marked at the lower right.')}
      ${source(link(stateDepartmentVisaSite, 'U.S. Department of State'))}`,
  },

  placeOfLastArrival: {
    title: null,
    body: `
      <p>Enter the city where the applicant last entered the United States and showed the passport to an officer. With a
        connecting flight, that is usually the first U.S. airport, not the final stop.</p>
      <p>Did U.S. officers check the passport before the flight, as in Toronto or Dublin? Then enter the U.S. city where
        the plane landed.</p>
      <p>See the ${link(otherPages.portsOfEntry, 'list of ports of entry')} if you’re not sure of the name.</p>
      ${source(uscisForm('I-485 alien_last_arrival_city'), ownSuggestion)}`,
  },

  findI94: {
    title: 'How to Find Your Form I-94 Arrival-Departure Record',
    body: `
      <p>Form I-94 records an arrival and how long the person may stay.</p>
      <h3>Arrived by air or sea</h3>
      <p>The record is usually electronic. Have the passport used on that arrival at hand, open the
        ${link(i94Website, 'I-94 website')} and choose to get the most recent I-94. Looking it up is free. Print it: you
        will need a copy later.</p>
      <h3>Received a paper I-94</h3>
      <p>Some people, especially those who came over land or before 2013, got a white card from the officer. It is often
        stapled into the passport.</p>
      <h3>Not found?</h3>
      <p>Try the name exactly as the passport and the visa show it, with and without the middle name, and any other
        passport number the applicant has had. If that doesn’t help, ask a U.S. Customs and Border Protection deferred
        inspection site (an office that corrects records of arrivals).</p>
      <h3>A newer I-94 on an approval notice</h3>
      <p>A Form I-797 that extended or changed the applicant’s status may carry a newer I-94 at its foot. Was the stay only
        extended? Enter the date from the newer one. Was the status changed? Enter the I-94 of the last arrival here. We
        ask for the new status below.</p>
      ${source(sourceI94Website, ownSuggestion)}`,
  },

  i94RecordNum: {
    title: 'Form I-94 Record Number',
    body: `
      <p>The number has eleven characters. On newer records the tenth is a letter; older ones have digits only. Enter it
        without spaces.</p>
      <h3>On a printout from the I-94 website</h3>
      ${picture('i94-annotations/i94-number.jpg', 'A sample I-94 printout. The record number is marked at the top.')}
      <h3>On a paper I-94</h3>
      ${picture('i94-annotations/i94-number-paper.jpg', 'A sample paper I-94. The number is marked at the top left.')}
      ${source(sourceI94Website)}`,
  },

  i94Expiration: {
    title: 'Form I-94 Expiration Date',
    body: `
      <p>This is the last day the applicant may stay on that arrival. It is not the date on which the visa expires.</p>
      <p>If the record says “D/S”, select the box. D/S is short for duration of status: the applicant may stay for as
        long as they keep to the terms of their status. Many students and exchange visitors have it.</p>
      <h3>On a printout from the I-94 website</h3>
      ${picture('i94-annotations/i94-expiration.png', 'A sample I-94 printout. The “Admit Until Date” is marked.')}
      <h3>On a paper I-94</h3>
      ${picture('i94-annotations/i94-expiration-paper.jpg', 'A sample paper I-94. The date after “Until” is marked.')}
      ${source(sourceI94Website)}`,
  },

  i94AdmissionClass: {
    title: 'Form I-94 Immigration Status',
    body: `
      <p>The I-94 shows the applicant’s status as a short code, such as B2 for a tourist or F1 for a student. Choose the
        line of the list that begins with the same code.</p>
      <p>Is the code not in the list? Then we suggest the line that comes closest.</p>
      <h3>On a printout from the I-94 website</h3>
      ${picture('i94-annotations/i94-admission-class.jpg', 'A sample I-94 printout. The “Class of Admission” is marked.')}
      <h3>On a paper I-94</h3>
      ${picture('i94-annotations/i94-admission-class-paper.jpg', 'A sample paper I-94. The code in the stamp is marked.')}
      ${source(sourceI94Website, ownSuggestion)}`,
  },

  inspectionAtEntry: {
    title: 'Inspection',
    body: `
      <p>Everyone who enters the United States must see an officer at an airport, seaport or border crossing. The officer
        looks at the person’s documents and decides whether to let them in. That is inspection.</p>
      <p>Usually the answer is “Yes” if the applicant:</p>
      <ul>
        <li>showed a passport to an officer on arrival, or</li>
        <li>came up to the officer and was waved through without questions.</li>
      </ul>
      <p>The answer is “No” if the applicant crossed the border away from an official crossing, or was hidden and never seen
        by an officer.</p>
      ${askLawyer}
      ${source(admissionOrParole)}`,
  },

  admission: {
    title: 'Admission',
    body: `
      <p>Someone is admitted when an officer inspects them on arrival and lets them enter in a status, such as visitor,
        student or temporary worker. Most people who come with a visa or an ESTA (the online permission for short
        visits) are admitted.</p>
      <p>The I-94 or the stamp in the passport shows it: it names the class of admission, such as B2, and a date or
        “D/S”.</p>
      ${askLawyer}
      ${source(admissionOrParole)}`,
  },

  parole: {
    title: 'Parole',
    body: `
      <p>Parole lets someone enter for a limited time without being admitted, for urgent humanitarian reasons or for a
        significant public benefit. It has nothing to do with prison.</p>
      <p>The I-94 or the stamp in the passport says “paroled”, or shows a parole code such as DT.</p>
      <p>People who return with an Advance Parole Document are usually paroled too, even if they were admitted on an earlier
        arrival.</p>
      ${askLawyer}
      ${source(admissionOrParole)}`,
  },

  f1ToOptStatusChange: {
    title: null,
    body: `
      <p>Going from F-1 studies to F-1 Optional Practical Training (OPT) is not a change of status. If nothing else changed,
        answer “No”.</p>
      ${source(ownSuggestion)}`,
  },
} satisfies Record<string, HelpEntry>;
