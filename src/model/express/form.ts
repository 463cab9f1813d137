export const MAXIMUM_INPUT_LENGTH = 255;

/** The address after the business sign-up form ends with one of these. */
export const GG_FORM_SUBMITTED_RESPONSE_URL = ['/formResponse', '/alreadyresponded'];
