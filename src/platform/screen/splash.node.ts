export const fake = { isHidden: false };

export const keepSplash = () => undefined;

export const hideSplash = () => {
  fake.isHidden = true;
};
