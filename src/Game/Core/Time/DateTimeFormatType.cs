namespace Game.Core;

/// <summary>The format of a duration: 2天3小时, 1 周, 1:5 or 01:05:09.</summary>
public enum DateTimeFormatType { Normal, Space, Colon, Clock }
