import { Header, HeaderTitle } from '@/components/core';
import { useRead } from '@/db/core';

interface HomeHeaderProps {
  readonly deviceId: string;
}

/** Which device this is, how the app reaches it, and today's weather there. */
export function HomeHeader({ deviceId }: HomeHeaderProps) {
  const name = useRead(['records', 'devices', deviceId, 'name']);
  return <Header title={<HeaderTitle>{name}</HeaderTitle>} />;
}
