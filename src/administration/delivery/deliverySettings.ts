import type { CommerceScope } from "../../business/seller";

/** In the order of the form. */
export const smtpPortChoices = [
  { value: "465", label: "465 — SSL/TLS" },
  { value: "587", label: "587 — STARTTLS (zalecany)" },
  { value: "2525", label: "2525 — STARTTLS (alternatywny)" },
  { value: "25", label: "25 — STARTTLS (serwer w sieci firmy)" },
] as const;

export const smtpSecurityChoices = [
  { value: "starttls", label: "STARTTLS (port 587, 2525, 25)" },
  { value: "tls", label: "SSL/TLS (port 465)" },
] as const;

interface SmtpSettings {
  enabled: boolean;
  host: string;
  port: number;
  security: (typeof smtpSecurityChoices)[number]["value"];
  user: string;
  /** The sender's address and name. */
  from: string;
  fromName: string;
}

/** How mails and notifications leave the service. Its secrets are only ever sent, and never come back. */
export interface DeliverySettings {
  scope: CommerceScope;
  /** Whether what is in force was saved here, or comes from the server's own configuration file. */
  source: "environment" | "form";
  version: number;
  /** The Android app's id, which the Firebase files must be made for. */
  androidPackage: string;
  smtp: SmtpSettings & { hasPassword: boolean };
  push: {
    enabled: boolean;
    hasKey: boolean;
    /** The stored configuration of the Android app. */
    android: { appId: string } | null;
    /** What the stored key names; empty without one. */
    projectId: string;
    clientEmail: string;
  };
}

export interface DeliveryChange {
  version: number;
  smtp: SmtpSettings & { password?: string; removePassword: boolean };
  push: {
    enabled: boolean;
    removeKey: boolean;
    /** The whole text of each file that was chosen. */
    serviceAccount?: string;
    androidConfig?: string;
  };
}

/** The answer to a test mail. */
export interface TestMailAnswer {
  /** The mail server takes messages for the recipient. */
  accepted: boolean;
}

/** The answer to a test of the Firebase key. */
export interface TestPushAnswer {
  projectId: string;
}

export interface ApplePushSettings {
  scope: CommerceScope;
  version: number;
  bundleId: string;
  teamId: string;
  keyId: string;
  environment: "sandbox" | "production";
  hasKey: boolean;
  enabled: boolean;
}

export interface ApplePushChange
  extends Pick<ApplePushSettings, "version" | "teamId" | "keyId" | "environment" | "enabled"> {
  privateKey?: string;
  removeKey: boolean;
}
