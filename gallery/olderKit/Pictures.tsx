import {
  Carousel,
  CarouselOfferWallItem,
  CarouselShopItem,
  PaginationItem,
  Text,
  Thumbnail,
  ThumbnailBadge,
  ThumbnailButton,
  ThumbnailTag,
  View,
} from '@qirv-uikit';

import { Section } from '../Section';
import { Case } from './Case';

const picture = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200"><rect width="400" height="200" fill="${color}"/><circle cx="300" cy="60" r="90" fill="white" opacity=".3"/></svg>`,
  )}`;

const banners = ['#FFD7D3', '#C2EFE2', '#D4E5FF'];

export function Pictures() {
  const decorated = {
    borderRadius: 'radii200',
    overflow: 'hidden',
    badge: <ThumbnailBadge label="- 12%" />,
    tag: <ThumbnailTag label="Nouveau" />,
  } as const;
  return (
    <>
      <Section title="Thumbnail">
        <Thumbnail
          source={picture('#4788EB')}
          {...decorated}
          button={<ThumbnailButton aria-label="Plus d’informations" />}
        >
          <Text color="white" padding="spacing200">
            Valable dans toutes les enseignes
          </Text>
        </Thumbnail>
        <Case name="unavailable">
          <Thumbnail source={picture('#34A28A')} {...decorated} unavailable />
        </Case>
        <Case name="loading">
          <Thumbnail source={picture('#DC53B8')} {...decorated} loading />
        </Case>
        <Case name="picture that fails">
          <Thumbnail source="data:image/png;base64,none" {...decorated} />
        </Case>
        <View flexDirection="row" gap="spacing100">
          <ThumbnailBadge label="MIN - 5%" />
          <ThumbnailBadge
            label="Gradient"
            labelStyle={{ color: 'white' }}
            backgroundColors={['#E84545', '#F8AD4C']}
          />
          <ThumbnailTag label="Rupture" thumbnailColor="#2C3136" />
        </View>
      </Section>
      <Section title="Carousel">
        <Carousel
          width={350}
          height={197}
          data={banners}
          renderItem={({ item, index }) => (
            <CarouselOfferWallItem
              aria-label={`Banner ${index + 1}`}
              imageUrl={picture(item)}
              onPress={() => {}}
            />
          )}
        />
        <View flexDirection="row" gap="spacing100" padding="spacing100" backgroundColor="grey800">
          <PaginationItem index={0} length={2} backgroundColor="white" />
          <PaginationItem index={1} length={2} />
        </View>
        <CarouselShopItem aria-label="No picture yet" />
        <CarouselShopItem aria-label="Shop" imageUrl={picture('#F8AD4C')} />
      </Section>
    </>
  );
}
