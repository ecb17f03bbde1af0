import { Component, input } from '@angular/core';
import { statePages } from '../../../common/outside-pages';
import { ExpandItemComponent } from '../../cards/kit/expand-item';
import { SourceNoteComponent } from '../../cards/kit/source-note';

/** How passport-style photos must look, and how to get them for little money. */
@Component({
  selector: 'photo-guide',
  imports: [ExpandItemComponent, SourceNoteComponent],
  template: `
    <expand-item infoTitle="Photo requirements">
      <p>
        The photos must have a white to off-white background, be printed on thin paper with a glossy finish, and be
        unmounted and unretouched.
      </p>
      <p>
        For each form you need two recent, identical passport-style photos in color, 2 by 2 inches (about 5 by 5 cm):
      </p>
      <ul>
        <li>The full face is seen from the front, on a white to off-white background.</li>
        <li>The head is 1 to 1 3/8 inches (25 to 35 mm) high, from the top of the hair to the bottom of the chin.</li>
        <li>The eyes are between 1 1/8 and 1 3/8 inches (28 to 35 mm) from the bottom of the photo.</li>
        <li>The head is bare, unless the person's religion requires a head covering.</li>
      </ul>
      <p>Visit <a [href]="examples" target="_blank">the Department Of State website</a> for photo examples.</p>
      <p>
        USCIS scans the photos. If you take them with a digital camera, it must have a high resolution of at least 3.5
        megapixels.
      </p>
      <source-note [instructions]="instructions()" />
    </expand-item>
    <expand-item infoTitle="PetitionWorks Exclusive Money Saving Tip" noBottomMargin>
      <p>
        If you need several copies, it can be much cheaper to take the photos yourself and print them at a photo
        printing kiosk, as long as they meet the requirements for passport-style photos.
      </p>
      <p>Tools for taking passport-style photos:</p>
      <ul>
        <li>
          The <a [href]="tool" target="_blank">Photo Tool</a> provided by the U.S. Department of State can crop your
          photo to the right size.
        </li>
        <li>There are also passport photo tools on iPhone and Android.</li>
      </ul>
      <source-note>PetitionWorks suggestion, not from USCIS.</source-note>
    </expand-item>
  `,
})
export class PhotoGuideComponent {
  readonly instructions = input.required<string>();
  readonly examples = statePages.photoExamples;
  readonly tool = statePages.photoTool;
}
