import { Component } from '@angular/core';
import { otherPages, uscisPages } from '../../../common/outside-pages';
import { ExpandItemComponent } from '../kit/expand-item';

/** Who need not answer the questions about the public charge, in the order of Form I-485. */
@Component({
  selector: 'public-charge-exemptions',
  imports: [ExpandItemComponent],
  template: `
    <expand-item infoTitle="List of noncitizens exempt from the public charge ground of inadmissibility" noBottomMargin>
      <p>
        The following noncitizens are exempt from the public charge ground of inadmissibility when applying for visas,
        admission, or adjustment of status:
      </p>
      <ul>
        @for (category of categories; track category) {
          <li>{{ category }}</li>
        }
      </ul>
      <p class="mi-source">
        Sources: <a [href]="resources" target="_blank">USCIS Public Charge Resource</a>,
        <a [href]="rule" target="_blank">2022 Final Rule, INA 212(a)(4)</a>
      </p>
    </expand-item>
  `,
})
export class PublicChargeExemptionsComponent {
  readonly resources = uscisPages.publicChargeResources;
  readonly rule = otherPages.publicChargeManual;
  readonly categories = [
    'Spouse, Child, or Parent of a U.S. Active-Duty Service Member in the Armed Forces under the National Defense Authorization Act (NDAA) (Form I-130 or Form I-360)',
    'VAWA Self-Petitioner (Form I-360)',
    'Special Immigrant Juvenile (Form I-360)',
    'Certain Afghan or Iraqi National (Form I-360 or Form DS-157)',
    'Asylee (Form I-589 or Form I-730)',
    'Refugee (Form I-590 or Form I-730)',
    'Victim of Qualifying Criminal Activity (U Nonimmigrant) under INA section 245(m) (Form I-918, Form I-918A, or Form I-929)',
    'Person in valid U nonimmigrant status when filing for adjustment of status in any category other than INA section 245(m). The status must still be valid when USCIS decides on Form I-485. Otherwise the person is subject to the public charge ground.',
    'Human Trafficking Victim (T nonimmigrant) under INA section 245(l) (Form I-914 or Form I-914A)',
    'Person who files for adjustment of status in any category other than INA section 245(l), and who then is in valid T nonimmigrant status or has a pending Form I-914 that sets forth a prima facie case. This must still be so when USCIS decides on Form I-485.',
    'Cuban Adjustment Act',
    'Cuban Adjustment Act for Battered Spouses and Children',
    'Dependent Status under the Haitian Refugee Immigrant Fairness Act',
    'Dependent Status under the Haitian Refugee Immigrant Fairness Act for Battered Spouses and Children',
    'Cuban and Haitian Entrants Applying for Adjustment of Status under section 202 of the Immigration Reform and Control Act of 1986',
    'Lautenberg Parolee',
    'National of Vietnam, Cambodia, or Laos Applying under the Foreign Operations, Export Financing, and Related Programs',
    'Continuous Residence in the United States Since Before January 1, 1972 (“Registry”)',
    'Amerasian Homecoming Act',
    'Polish or Hungarian Parolee',
    'Nicaraguans and Other Central Americans under section 203 of the Nicaraguan Adjustment and Central American Relief Act (NACARA)',
    'American Indian Born in Canada (INA section 289) or the Texas Band of Kickapoo Indians of the Kickapoo Tribe of Oklahoma, Public Law 97-429 (Jan. 8, 1983)',
    'Section 7611 of the National Defense Authorization Act for Fiscal Year 2020 (Liberian Refugee Immigration Fairness)',
    'Syrian National Adjusting Status under Public Law 106-378',
  ];
}
