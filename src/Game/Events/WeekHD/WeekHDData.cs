namespace Game.Events;

/// <summary>A boss for a week.</summary>
// TODO: live events
public partial class WeekHDData;
