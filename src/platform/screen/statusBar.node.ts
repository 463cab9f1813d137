export const fake = { isLight: false };

export const setStatusBarStyle = (isLight: boolean) => {
  fake.isLight = isLight;
};
