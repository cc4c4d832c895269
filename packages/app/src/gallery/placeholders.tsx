/*
 * Shows the loading placeholders by themselves, with no data and no state, so they stay on screen
 * as long as the page is open.
 */
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { ShimmerList } from '~/components/kit/ShimmerList/ShimmerList';
import { ShimmerLoader } from '~/components/kit/ShimmerLoader/ShimmerLoader';
import { SwiperShimmer } from '~/components/kit/Swiper/SwiperShimmer';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { Gallery, Row, Section } from './Gallery';

/**
 * The radius of 30 is half of the 60 by 60 block, which makes it a circle; the bare loader beside
 * it shows the default size. The lists show the default first, then one row without the avatar and
 * one without the subtitle. Totalizer gets an empty object because there are no totals yet while
 * it loads.
 */
export default function Placeholders() {
  return (
    <Gallery title="Carregando">
      <Section title="Blocos">
        <Row>
          <ShimmerLoader width={60} height={60} style={{ borderRadius: 30 }} />
          <ShimmerLoader />
        </Row>
        <ShimmerLoader style={{ width: '100%', height: 40, borderRadius: 5 }} />
      </Section>
      <Section title="Linhas">
        <Card>
          <ShimmerList />
          <ShimmerList showAvatar={false} itemCount={1} />
          <ShimmerList showSubtitle={false} itemCount={1} />
        </Card>
      </Section>
      <Section title="Valores">
        <Totalizer totalizerInfo={{}} isLoading />
      </Section>
      <Section title="Tutorial">
        <Container height={640} bg="white">
          <SwiperShimmer />
        </Container>
      </Section>
    </Gallery>
  );
}
