export interface Couple {
  applicantFirstName: string | null | undefined;
  sponsorFirstName: string | null | undefined;
  citizen: boolean | null | undefined;
  inUs: boolean | null | undefined;
}

export interface CoupleEvent extends Couple {
  chatId: string;
}

export interface TourClient {
  identify(userId: string, options: object): void;
  anonymous(): void;
}

/** Who the couple is to the chat and the tours. `Couple`'s members are absent until a saved run or an account names it. */
export interface Shimmy extends Partial<Couple> {
  chatId?: string;
  helpHero?: TourClient;
}

declare global {
  interface Window {
    shimmy: Shimmy;
  }
  interface DocumentEventMap {
    loadedSavedData: CustomEvent<CoupleEvent>;
    loadedNewData: CustomEvent<{ chatId: string }>;
    registration: CustomEvent<CoupleEvent>;
    routeChange: CustomEvent<{ url: string }>;
  }
}
