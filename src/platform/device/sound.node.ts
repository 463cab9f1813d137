type Sound = { readonly address: string; readonly vibrates: boolean };

export const fake = { played: [] as Sound[] };

export async function playSound(address: string, { vibrates = false } = {}) {
  fake.played.push({ address, vibrates });
}
