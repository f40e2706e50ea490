namespace Game.Data;

/// <summary>The upload pack has nothing to configure.</summary>
public sealed class PackConfig : NSConfigObject;
