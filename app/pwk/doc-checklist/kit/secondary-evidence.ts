import { Component } from '@angular/core';
import { otherPages } from '../../../common/outside-pages';

/** What to send in place of an official document. */
@Component({
  selector: 'secondary-evidence',
  template: `
    <p>
      If the official document is not available, submit a statement from the appropriate civil authority that certifies
      this, together with secondary evidence. Secondary evidence may include:
    </p>
    <ul>
      <li>
        <b>Religious record:</b> a copy of a document that bears the seal of the religious organization and shows a
        baptism, a dedication or a comparable rite within two months after birth. It gives the date and place of birth,
        the date of the ceremony and the names of the parents.
      </li>
      <li>
        <b>School record:</b> a letter from the authority of the school, if possible of the first school attended. It
        gives the date of admission, the child's date of birth or age at that time, the place of birth and the names of
        the parents.
      </li>
      <li>
        <b>Census record:</b> state or federal census records with the names, the place of birth, and the date of birth
        or the age of the person listed.
      </li>
      <li>
        Where no such records exist: two or more written statements by people who were living at the time and know of
        the event themselves, such as a date and place of birth, a marriage or a death. They do not have to be U.S.
        citizens. Each statement gives the writer's full name, address, date and place of birth, full information on the
        event, and how the writer came to know of it. It must include this declaration: “I declare (or certify, verify,
        or state) under penalty of perjury under the laws of the United States of America that the foregoing is true and
        correct. Executed on [date], [signature].”
      </li>
      <li>
        <b>For parent-child relationships only:</b> if other evidence has proven inconclusive, the petitioner may choose
        to submit DNA test results. USCIS accepts them only from parentage-testing laboratories that the American
        Association of Blood Banks (AABB) has accredited: <a [href]="laboratories" target="_blank">www.aabb.org</a>
      </li>
    </ul>
  `,
})
export class SecondaryEvidenceComponent {
  readonly laboratories = otherPages.dnaLaboratories;
}
