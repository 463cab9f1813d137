/** Takes away the picture that covers the start; `public/index.html` draws it. */
export const hideSplash = () => document.getElementById('splash')?.remove();
