namespace Game.Events;

/// <summary>A long way that is open for some days.</summary>
// TODO: live events
public partial class TDSHDData;
