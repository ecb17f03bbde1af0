import { Component } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeDateGroup, makePastDateGroup, makeTextControl, makeYesNoGroup } from '../kit/form-controls';
import { ItemList } from '../kit/item-list';

@Component({ selector: 'app-organization', imports: [CardParts], templateUrl: './organization.html' })
export class OrganizationComponent extends CardBase {
  readonly componentName = 'OrganizationComponent';
  readonly sessionForm = new FormGroup({
    yesNoOrg: makeYesNoGroup(),
    orgExplanation: makeTextControl(false),
    orgs: new ItemList(
      () =>
        new FormGroup({
          orgName: makeTextControl(),
          orgCity: makeTextControl(),
          orgState: makeTextControl(false),
          orgCountry: makeTextControl(),
          orgNature: makeTextControl(),
          orgStartDate: makePastDateGroup(),
          isCurrentOrg: new FormControl(false),
          orgEndDate: makeDateGroup(),
          involvement: makeTextControl(),
        }),
    ),
  });
}
