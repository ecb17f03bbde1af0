import { Component } from '@angular/core';
import { statePages } from '../../../common/outside-pages';

/** For applicants abroad, whose papers go to the National Visa Center. */
@Component({
  selector: 'transcript-note',
  template: `
    NVC strongly recommends the submission of tax transcripts. They usually hold all that the National Visa Center needs
    to find the Affidavit of Support complete, so your case moves faster. Copies of tax returns are accepted, too, but
    they must keep to the file-size limits of the
    <a [href]="pages.consularApplicationCenter" target="_blank">Consular Electronic Application Center</a> (CEAC), and
    the NVC may ask for more documents, which takes time.
    <i>[Source: <a [href]="pages.collectDocuments" target="_blank">Collect Financial Documents</a>]</i>
  `,
})
export class TranscriptNoteComponent {
  readonly pages = statePages;
}
