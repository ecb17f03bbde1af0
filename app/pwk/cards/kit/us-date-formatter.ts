import { Injectable } from '@angular/core';
import { NgbDateParserFormatter, type NgbDateStruct } from '@ng-bootstrap/ng-bootstrap';

/** Reads and writes mm/dd/yyyy. Whether the calendar has such a day is the date picker's matter. */
@Injectable()
export class UsDateFormatter extends NgbDateParserFormatter {
  parse(text: string | null): NgbDateStruct | null {
    console.log('PARSE CALLED');
    const parts = text?.trim().split('/') ?? [];
    if (parts.map((part) => part.length).join() !== '2,2,4') return null;
    const [month, day, year] = parts.map((part) => parseInt(part, 10)) as [number, number, number];
    return isNaN(month + day + year) ? null : { month, day, year };
  }

  format(date: NgbDateStruct | null): string {
    if (!date) return '';
    const twoDigits = (part: number) => (typeof part === 'number' ? `${String(part).padStart(2, '0')}/` : '');
    return `${twoDigits(date.month)}${twoDigits(date.day)}${date.year}`;
  }
}
