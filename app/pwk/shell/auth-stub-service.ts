import { delay, of, tap } from 'rxjs';
import type { Observable } from 'rxjs';

/** Holds the place of a log-in, which the application does not have yet. */
export class AuthStubService {
  isLoggedIn = false;

  login(): Observable<true> {
    return of(true as const).pipe(
      delay(1000),
      tap(() => (this.isLoggedIn = true)),
    );
  }

  logout(): void {
    this.isLoggedIn = false;
  }
}
