import { sidePadding } from '~/theme/components';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';

const sizeStyle = ({ height, padding }: { height: number; padding: string }) => ({
  // the button grows with a customer's large text, and keeps some room above and below it
  minHeight: height,
  paddingVertical: space['t1/2'],
  paddingHorizontal: sidePadding(padding),
});

export const useButtonStyles = makeStyles(({ components }) => {
  const { sizes, variants } = components.button;
  const { color: _, ...cancel } = variants.cancel;
  return {
    button: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.control },
    xs: sizeStyle(sizes.xs),
    sm: sizeStyle(sizes.sm),
    md: sizeStyle(sizes.md),
    lg: sizeStyle(sizes.lg),
    primary: { backgroundColor: variants.primary.backgroundColor },
    secondary: { backgroundColor: variants.secondary.backgroundColor },
    disabled: { backgroundColor: variants.disabled.backgroundColor },
    cancel,
    /** The label stays under the spinner, invisible, so that the button keeps its width. */
    waiting: { opacity: 0 },
    spinner: { position: 'absolute' },
  };
});
