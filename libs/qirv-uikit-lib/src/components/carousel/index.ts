export { Carousel, type CarouselProps } from './Carousel';
export { CarouselOfferWallItem, type CarouselOfferWallItemProps } from './CarouselOfferWallItem';
export { CarouselShopItem, type CarouselShopItemProps } from './CarouselShopItem';
export { PaginationItem } from './PaginationItem';
export { PagingCarousel } from './PagingCarousel';
