/** What a phone number is verified for. */
export const VerificationType = { Login: 'Login', SignUp: 'SignUp', ChangePhone: 'ChangePhone', Recover: 'Recover' } as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

/** Who sends the one-time codes. */
export type OtpProvider = 'local' | 'firebase';

export type OtpRequest = { readonly verificationId: string; readonly otpProvider: OtpProvider; readonly timeMs: number };

/** Proves to the service that the customer holds the number to which the code went. */
export type OtpVerification = { readonly verificationToken: string; readonly verificationTokenExpiredTimeMs: number };

/** The same for the service, which wants to know who vouches for it. */
export type PhoneProof = { readonly uid: string; readonly provider: OtpProvider };

/** What the service says of a phone number, an identity, a name, an e-mail address or a password. */
export const CheckResultType = { EXISTS: 'EXISTS', DELETED: 'DELETED', NONEXISTS: 'NON_EXISTS', VALID: 'VALID' } as const;
export type CheckResultType = (typeof CheckResultType)[keyof typeof CheckResultType];
