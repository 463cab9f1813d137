export const MAXIMUM_INPUT_LENGTH = 255;
export const MAXIMUM_PHONE_INPUT_LENGTH = 12;

/** How the path ends to which the business sign-up form goes once it has been sent. */
export const GG_FORM_SUBMITTED_RESPONSE_URL = ['/formResponse', '/alreadyresponded'];
