import { type FetchType, type Params, fetch, isFetched, isFetching } from '@/data/fetch';
import { type ReactNode, useEffect, useState } from 'react';
import { Row } from './rows/row';
import { Section } from './page/section';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** A screen that has just opened is about to ask the cloud. */
const settleMs = 300;

/** Before the cloud is asked, the text reads as loading, too: else a failure would flash up. */
function useText(isLoading: boolean): string {
  const t = useT();
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), settleMs);
    return () => clearTimeout(timer);
  }, []);
  return t(isLoading || !isSettled ? 'loading' : 'not-loaded');
}

interface LoadAgainProps {
  readonly isLoading: boolean;
  readonly onPress: () => void;
}

const Line = ({ title, isLoading, onPress }: LoadAgainProps & { readonly title: string }) => (
  <Row logId="load-again" title={title} sign="none" onPress={onPress} disabled={isLoading} />
);

/** Stands in a section where things would be that the app doesn't have: nobody shall take them for none. */
export const LoadAgain = (props: LoadAgainProps) => <Line title={useText(props.isLoading)} {...props} />;

/** What stands in place of something that the cloud has not given, and how to ask for it again. */
export function useLoadAgain<Type extends FetchType>(
  type: Type,
  params: Params[Type],
): readonly [text: string, load: () => void, isLoading: boolean] {
  const isLoading = useTracked(() => isFetching(type, params));
  const load = () => {
    if (!isFetching(type, params)) void fetch(type, params);
  };
  return [useText(isLoading), load, isLoading];
}

interface NotLoadedProps<Type extends FetchType> {
  readonly type: Type;
  readonly params: Params[Type];
}

/** A row in place of what `fetch` should have brought; a press asks again. Show it unless `isFetched`. */
export function NotLoaded<Type extends FetchType>({ type, params }: NotLoadedProps<Type>) {
  const [title, load, isLoading] = useLoadAgain(type, params);
  return <Line title={title} isLoading={isLoading} onPress={load} />;
}

/**
 * What holds only once the cloud has answered: that a list is empty, say. Until then the notice stands in its place;
 * without children it stands below what may not be all.
 */
export function OnceLoaded<Type extends FetchType>({
  children,
  ...asked
}: NotLoadedProps<Type> & { readonly children?: ReactNode }) {
  const isTold = useTracked(() => isFetched(asked.type, asked.params));
  if (isTold) return children;
  return (
    <Section>
      <NotLoaded {...asked} />
    </Section>
  );
}
