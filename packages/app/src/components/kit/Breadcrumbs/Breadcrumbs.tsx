/*
 * Splits a path at each "/" into capitalized segments and lays them out in a row, with a chevron
 * between neighbours.
 */
import { Fragment } from 'react';
import type { StyleProps } from '~/theme/styleProps';
import { masks } from '~/utils/masks';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { Text } from '../Text/Text';

type BreadcrumbsProps = StyleProps<'spacing'> & {
  /** The path, with "/" between its segments. */
  breadcrumbs: string;
};

export function Breadcrumbs({ breadcrumbs, ...props }: BreadcrumbsProps) {
  // "home/cart" gives two segments. An empty string still gives one, an empty text without a
  // chevron.
  const segments = breadcrumbs.split('/').map(masks.capitalize);
  return (
    <Container {...props} flexDirection="row" alignItems="center">
      {segments.map((segment, index) => {
        // The last segment gets the lighter weight and no chevron after it, so two segments make
        // one chevron.
        const isLast = index === segments.length - 1;
        return (
          <Fragment key={index}>
            <Text fontWeight={isLast ? '400' : '500'} color="gray.500">
              {segment}
            </Text>
            {!isLast && (
              <Container mx="t1/2">
                <AwesomeIcon icon="chevron-right" color="gray.500" size="xs" />
              </Container>
            )}
          </Fragment>
        );
      })}
    </Container>
  );
}
