using Game.Core;

namespace Game.Events.WYBZ;

/// <summary>One pass with its rewards.</summary>
// TODO: passes
public sealed class WYBZConfig : NSConfigObject;
