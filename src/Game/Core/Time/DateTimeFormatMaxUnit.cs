namespace Game.Core;

/// <summary>The largest unit of a formatted duration. <see cref="Auto"/> uses hours, days or weeks, depending on the duration.</summary>
public enum DateTimeFormatMaxUnit { Auto, Week, Day, Hour, Minute }
