import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { NgbInputDatepicker, NgbModal, NgbPopover, NgbTooltip } from '@ng-bootstrap/ng-bootstrap';

/** Every control in every state, to copy from when a card is built. */
@Component({
  selector: 'app-look-sample',
  imports: [NgbInputDatepicker, NgbPopover, NgbTooltip, ReactiveFormsModule],
  templateUrl: './look-sample.html',
})
export class LookSampleComponent {
  readonly modal = inject(NgbModal);
  readonly form = new FormGroup({
    eyeColor: new FormControl('Brown'),
    ethnicity: new FormControl(null),
    birthday: new FormControl({ year: 1992, month: 2, day: 14 }),
  });
}
