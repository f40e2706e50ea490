namespace Game.Core;

/// <summary>How a duration is written: 2天3小时, 1 周, 1:5 or 01:05:09.</summary>
public enum DateTimeFormatType { Normal, Space, Colon, Clock }
