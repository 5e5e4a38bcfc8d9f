export interface LegalSection {
  title: string;
  paragraphs: string[];
}

export interface LegalDocument {
  title: string;
  sections: LegalSection[];
}

/** What the documents say of whoever runs the service. */
export interface SellerTexts {
  /** Name, address and registers in one line, or that they are still to be filled in. */
  seller: string;
  /** An e-mail address, or where to write instead. */
  contact: string;
  privacyContact: string;
  phone: string;
  supportHours: string;
  retentionMonths: number;
}
