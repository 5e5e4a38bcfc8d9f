interface LegalSection {
  title: string;
  paragraphs: string[];
}

export interface LegalDocument {
  title: string;
  sections: LegalSection[];
}

/** The texts about the company in the legal documents. */
export interface SellerTexts {
  /** Name, address and registration numbers in one line, or a note that they are missing. */
  seller: string;
  /** An email address, or the contact form if there is none. */
  contact: string;
  privacyContact: string;
  phone: string;
  supportHours: string;
  /** How long enquiries are kept. */
  retentionMonths: number;
}
