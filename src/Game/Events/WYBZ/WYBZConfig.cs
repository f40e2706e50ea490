namespace Game.Events;

/// <summary>One pass with its rewards.</summary>
// TODO: passes
public sealed class WYBZConfig : NSConfigObject;
