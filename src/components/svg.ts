/** The drawn widgets: dials, gauges and round buttons. */
export { CatchCup, InteractableCatchCup, cupShape } from './gauges/catch-cup';
export { Circle, CircleButton } from './circles/circle-button';
export { DraggableFillGauge, FillGauge } from './gauges/fill-gauge';
export { FlexCircleButton } from './circles/flex-circle-button';
export { ProgramCircle, ProgramDots } from './circles/program-circle';
export { ProgressCircle } from './dials/progress-circle';
export { WateringInProgressCircle } from './run-dial/watering-in-progress-circle';
export { WateringWheel } from './dials/watering-wheel';
export { WeatherIcon, weatherPicture } from './art/weather-icon';
export { WeekdayButton } from './circles/weekday-button';
export { ZoneImageCircleButton } from './circles/zone-image-circle-button';
