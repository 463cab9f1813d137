/** What a phone number is verified for. */
export const VerificationType = { Login: 'Login', SignUp: 'SignUp', ChangePhone: 'ChangePhone', Recover: 'Recover' } as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

/** The sender of one-time codes. */
export type OtpProvider = 'local' | 'firebase';

export type OtpRequest = { readonly verificationId: string; readonly otpProvider: OtpProvider; readonly timeMs: number };

/** Proves to the service that the customer has received the code for the number. */
export type OtpVerification = { readonly verificationToken: string; readonly verificationTokenExpiredTimeMs: number };

/** The same in the form of requests, with the provider that has verified the number. */
export type PhoneProof = { readonly uid: string; readonly provider: OtpProvider };

/** The service's answer when a phone number, identity, name, e-mail address or password is checked. */
export const CheckResultType = { EXISTS: 'EXISTS', DELETED: 'DELETED', NONEXISTS: 'NON_EXISTS', VALID: 'VALID' } as const;
export type CheckResultType = (typeof CheckResultType)[keyof typeof CheckResultType];
