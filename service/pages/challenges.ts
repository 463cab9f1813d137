import { type InLanguage, inLanguage } from '../language';
import { seedChallenges } from '../seed/loyalty';
import { type Page, page } from './page';

const getTitle = ({ name }: { readonly name: string }) => name as unknown as InLanguage;

/** The page of a challenge; by default this week's. */
export function describeChallenge(challengeId = 'lunch'): Page | undefined {
  const challenge = seedChallenges().find(({ id }) => id === challengeId);
  if (!challenge) return undefined;
  const { targetPoint: times, coins } = challenge;
  return page(
    '🏆',
    getTitle(challenge),
    inLanguage(
      `<p>Hoàn thành ${times} lần, nhận ${coins} xu.</p>`,
      `<p>${times > 1 ? `Do it ${times} times` : 'Do it once'} and earn ${coins} coins.</p>`,
    ),
  );
}

const list = (language: keyof InLanguage) =>
  seedChallenges()
    .map((challenge) => `<h2><a href="/pages/challenge?challengeId=${challenge.id}">${getTitle(challenge)[language]}</a></h2>`)
    .join('');

export const challenges = page('🎯', inLanguage('Thử thách', 'Challenges'), inLanguage(list('$vi'), list('$en')));
