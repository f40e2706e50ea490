namespace Game.Core;

/// <summary>The largest unit of a duration text. <see cref="Auto"/> takes hours, days or weeks as the time needs it.</summary>
public enum DateTimeFormatMaxUnit { Auto, Week, Day, Hour, Minute }
