import { Component } from '@angular/core';

/** Why the couple should keep a copy of what they mail. */
@Component({
  selector: 'copy-reminder',
  template: `
    <p>
      We strongly recommend that you print or save a copy of the completed application before you submit it. You can
      review it later and have a record, and USCIS may ask for the copy at the Green Card interview.
    </p>
    <p>
      PetitionWorks always generates the latest USCIS form versions that it knows, so forms generated again later may be
      newer than the ones you submitted. Uninstalling PetitionWorks may delete the data you entered: save it before with
      "Export Data" in the File menu.
    </p>
  `,
  styles: 'p:last-child { margin-bottom: 0; }',
})
export class CopyReminderComponent {}
