import { read } from '@/db/core';

/** The maker's page about a topic, such as "soil-type". */
export const helpUrl = (topic: string): string => `${read('config.help-url', '')}/${topic}`;
