/** The drawn widgets: dials, gauges and round buttons. */
export { CatchCup, InteractableCatchCup } from './impl/svg/catch-cup';
export { Circle, CircleButton } from './impl/svg/circle-button';
export { DraggableFillGauge, FillGauge } from './impl/svg/fill-gauge';
export { FlexCircleButton } from './impl/svg/flex-circle-button';
export { ProgramCircle, ProgramDots } from './impl/svg/program-circle';
export { ProgressCircle } from './impl/svg/progress-circle';
export { WateringInProgressCircle } from './impl/watering-in-progress/watering-in-progress-circle';
export { WateringWheel } from './impl/svg/watering-wheel';
export { WeatherIcon, weatherPicture } from './impl/svg/weather-icon';
export { WeekdayButton } from './impl/svg/weekday-button';
export { ZoneImageCircleButton } from './impl/svg/zone-image-circle-button';
