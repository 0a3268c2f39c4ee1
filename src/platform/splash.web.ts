// page.html shows the app's name until React renders.
export const splash = { hide() {} };
