/** What people tell smart watering. */
export interface SmartAttributesForms {}
