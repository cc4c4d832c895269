import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import Head from 'next/head';

/** The storefront's first page; its shelves come with the storefront. */
export default function Home() {
  return (
    <Container flex={1} alignItems="center" justifyContent="center" p="t8">
      <Head>
        <title>Quorvel</title>
      </Head>
      <Text fontSize="2xl" fontWeight="700" i18nProps={{ domain: 'Quorvel' }}>
        common.seo.description
      </Text>
    </Container>
  );
}
