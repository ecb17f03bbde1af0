import { Component } from '@angular/core';
import { otherPages } from '../../../common/outside-pages';

/** What to send in place of an official document. */
@Component({
  selector: 'secondary-evidence',
  template: `
    <p>
      If the official document is not available, submit a statement from the government office responsible for such
      documents that says so. Together with it, submit secondary evidence: other documents that show the same facts.
      They may include:
    </p>
    <ul>
      <li>
        <b>Religious record:</b> a copy of a document with the seal of the religious organization. It shows a baptism, a
        dedication or a similar ceremony within two months after birth, and gives the date and place of birth, the date
        of the ceremony and the names of the parents.
      </li>
      <li>
        <b>School record:</b> a letter from the school, if possible from the first school attended. It gives the date of
        admission, the child's date of birth or age at that time, the place of birth and the names of the parents.
      </li>
      <li>
        <b>Census record:</b> state or federal census records with the names, the place of birth, and the date of birth
        or the age of the person listed.
      </li>
      <li>
        If there are no such records: two or more written statements by people who were living at the time and know of
        the event themselves, such as a birth, a marriage or a death. They do not have to be U.S. citizens. Each
        statement gives the writer's full name, address, date and place of birth, full information on the event, and how
        the writer came to know of it. It must include this declaration: “I declare (or certify, verify, or state) under
        penalty of perjury under the laws of the United States of America that the foregoing is true and correct.
        Executed on [date], [signature].”
      </li>
      <li>
        <b>For parent-child relationships only:</b> if the other evidence is not clear enough, you may choose to submit
        the results of a DNA test. USCIS accepts them only from laboratories that the American Association of Blood
        Banks (AABB) has accredited for such tests: <a [href]="laboratories" target="_blank">www.aabb.org</a>
      </li>
    </ul>
  `,
})
export class SecondaryEvidenceComponent {
  readonly laboratories = otherPages.dnaLaboratories;
}
