interface AppleIdentity {
  /** Apple's id of the user. */
  user: string;
  /** Apple tells the name only the first time. */
  fullName?: { familyName?: string | null; givenName?: string | null } | null;
}

export interface AppleSignIn {
  isAvailable(): Promise<boolean>;
  /** Answers null when the user turns back. */
  signIn(): Promise<AppleIdentity | null>;
}
