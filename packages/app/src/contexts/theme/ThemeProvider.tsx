import { useMemo, useState, type PropsWithChildren } from 'react';
import { themeOf } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { useApp } from '../app/AppProvider';

/** The theme in the retailer's colours. The last colours stay while another configuration loads. */
export function ThemeProvider({ children }: PropsWithChildren) {
  const current = useApp().configuration?.consumerApp?.assets?.app?.colors;
  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);

  const colors = current ?? last;
  const theme = useMemo(() => themeOf(colors), [colors]);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
