namespace Game.Events;

/// <summary>A trial that is open for some days.</summary>
// TODO: live events
public partial class TrialHDData;
