/** The window that the browser loads anew and goes back in. At a computer the published app is in a frame, whose own history a reload would end. */
export const page = window.frameElement?.id === 'phone' ? window.parent : window;
