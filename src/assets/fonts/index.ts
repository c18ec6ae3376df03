import bricolageGrotesqueBold from './BricolageGrotesque-Bold.ttf';
import bricolageGrotesqueExtraBold from './BricolageGrotesque-ExtraBold.ttf';
import bricolageGrotesqueMedium from './BricolageGrotesque-Medium.ttf';
import bricolageGrotesqueRegular from './BricolageGrotesque-Regular.ttf';
import bricolageGrotesqueSemiBold from './BricolageGrotesque-SemiBold.ttf';
import bricolageGrotesqueSemiCondensedMedium from './BricolageGrotesque_SemiCondensed-Medium.ttf';
import interBold from './Inter-Bold.ttf';
import interMedium from './Inter-Medium.ttf';
import interRegular from './Inter-Regular.ttf';
import interSemiBold from './Inter-SemiBold.ttf';
import robotoCondensedBold from './RobotoCondensed-Bold.ttf';

/** Keyed by `fontFamily`, which on phones must match the file name. */
export const fonts = {
  'BricolageGrotesque-Bold': bricolageGrotesqueBold,
  'BricolageGrotesque-ExtraBold': bricolageGrotesqueExtraBold,
  'BricolageGrotesque-Medium': bricolageGrotesqueMedium,
  'BricolageGrotesque-Regular': bricolageGrotesqueRegular,
  'BricolageGrotesque-SemiBold': bricolageGrotesqueSemiBold,
  'BricolageGrotesque_SemiCondensed-Medium': bricolageGrotesqueSemiCondensedMedium,
  'Inter-Bold': interBold,
  'Inter-Medium': interMedium,
  'Inter-Regular': interRegular,
  'Inter-SemiBold': interSemiBold,
  'RobotoCondensed-Bold': robotoCondensedBold,
};
