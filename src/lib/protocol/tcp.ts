/** Follows every message over a timer's own Wi-Fi. No JSON text holds it. */
export const endOfMessage = 0;

/** ASSUMED. What the names of the timers' own networks begin with; nobody needs a password there. */
export const ownWifiPrefix = 'Tavlo-';

/** How the first timers with Wi-Fi call what they need to join a network, and where the app keeps it. */
export const networkFields = {
  ssid: ['ssid'],
  use_dhcp: ['use_dhcp'],
  passphrase: ['password'],
  sec: ['sec_type', 'sec'],
  ip_addr: ['ipv4_address'],
  subnet: ['ipv4_subnet_mask'],
  gateway: ['ipv4_gateway'],
  primary_dns: ['ipv4_primary_dns'],
  secondary_dns: ['ipv4_secondary_dns'],
} as const;
