import { Component } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeNameGroup, makeTextControl, makeYesNoGroup } from '../kit/form-controls';
import { ItemList } from '../kit/item-list';

@Component({
  selector: 'app-separate-relative-petition',
  imports: [CardParts],
  template: `
    @let c = sessionForm.controls;
    <card-frame
      [card]="this"
      heading="Is {{ person.firstName }} also submitting separate petitions for other relatives?"
    >
      <p class="lead">For example a Form I-130 for {{ ss.alien.firstName }}'s child.</p>
      <yesno [yesNoForm]="c.yesNoSeparatePetition" />
      @if (c.yesNoSeparatePetition.value.yesNo) {
        <p class="label">Enter information about these relatives below:</p>
        <growing-list itemTitle="Relative" addText="+ Add Another Relative">
          <ng-container *item="let relative of c.petitionRelatives">
            <name label="Relative full legal name" [nameForm]="relative.controls.relativeName" />
            <field
              label="Relationship"
              hint="Be exact, for example: stepdaughter, not daughter"
              [control]="relative.controls.relativeRelationship"
            />
          </ng-container>
        </growing-list>
      }
      <source-line forms="I-130" />
    </card-frame>
  `,
})
export class SeparateRelativePetitionComponent extends CardBase {
  readonly componentName = 'SeparateRelativePetitionComponent';
  protected override readonly about = 'sponsor';
  readonly sessionForm = new FormGroup({
    yesNoSeparatePetition: makeYesNoGroup(),
    petitionRelatives: new ItemList(
      () => new FormGroup({ relativeName: makeNameGroup(), relativeRelationship: makeTextControl() }),
    ),
  });
}
