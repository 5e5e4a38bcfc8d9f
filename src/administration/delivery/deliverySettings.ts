import type { CommerceScope } from "../../business/seller";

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

/**
 * How the server sends emails and notifications. Secrets are only sent to the server, which never
 * returns them.
 */
export interface DeliverySettings {
  scope: CommerceScope;
  /** Whether the current settings were saved here or come from the server's configuration file. */
  source: "environment" | "form";
  version: number;
  /** The Android app's id, for which the Firebase files must be made. */
  androidPackage: string;
  smtp: SmtpSettings & { hasPassword: boolean };
  push: {
    enabled: boolean;
    hasKey: boolean;
    /** The saved configuration of the Android app. */
    android: { appId: string } | null;
    /** The project in the saved key; empty without a key. */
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
    /** The complete text of each chosen file. */
    serviceAccount?: string;
    androidConfig?: string;
  };
}

/** The response to a test email. */
export interface TestMailResponse {
  /** Whether the mail server accepted the recipient. */
  accepted: boolean;
}

/** The response to a test of the Firebase key. */
export interface TestPushResponse {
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
